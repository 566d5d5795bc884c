/*
 * Lays out the buttons for a topic's card or row from offers worked out beforehand, and adds
 * "Listen" in front when a topic to listen to is handed in. Presses on offers go back through
 * `onTake`, while "Listen" opens its modal from here. A booked lesson is drawn as a label with a
 * tick and takes no press.
 */
import { StyleSheet, View } from 'react-native';

import { useTranslation } from '@/i18n';
import type { ListedTopic } from '@/shell/router';
import { I18Text, Icon, PillButton } from '@/ui';
import { INK } from '@/ui/theme';
import { WalkthroughStep } from '@/ui/walkthrough';

import { useListenRoomModal } from '../listen/listenRoom';
import type { Offer } from './topicOffers';

/** What a card offers first to somebody new. */
const JOIN = 'common.join';

interface CardButtonsProps {
  offers: readonly Offer[];
  onTake: (offer: Offer) => void;
  /** The topic on which others' lessons can be heard. */
  listenTo?: ListedTopic & { title?: string; topic_title?: string };
  /** Takes all the room beside it. */
  isWide: boolean;
  /** The walkthrough can point at "Join". */
  isWalkthroughStep: boolean;
}

/** A topic's buttons on its card or in its row. */
export function CardButtons({ offers, onTake, listenTo, isWide, isWalkthroughStep }: CardButtonsProps) {
  const { t } = useTranslation();
  const { open } = useListenRoomModal();
  // Without offers "Listen" is the main thing: outlined, without icon, at the end of the row.
  // Beside offers it is plain and pushed to the start.
  const isAlone = offers.length === 0;
  // `||` passes over an empty id or title as well as an absent one, so `id` and `topic_title` step
  // in for both.
  const listen = ({ topic_id, id, title, topic_title }: NonNullable<typeof listenTo>) =>
    open(topic_id || id || '', title || topic_title);
  // Both 'again' and 'other' come out plain. The button is made here because it stands either bare
  // or inside the walkthrough's step, which then carries the key in the list.
  const button = (offer: Offer, index: number) => (
    <PillButton
      key={index}
      tx={offer.tx}
      look={offer.look === 'step' ? 'outline' : 'plain'}
      disabled={!offer.isEnabled}
      onPress={() => onTake(offer)}
    />
  );
  // The walkthrough goes by the text, not the action, so an action unknown to the app, which also
  // reads `common.join`, is wrapped too.
  return (
    <View style={[styles.row, isWide && styles.wide]}>
      {listenTo && (
        <PillButton
          label="Listen"
          look={isAlone ? 'outline' : 'plain'}
          icon={isAlone ? undefined : 'volumeUp'}
          onPress={() => listen(listenTo)}
          style={!isAlone && styles.first}
        />
      )}
      {offers.map((offer, index) =>
        offer.look === 'booked' ? (
          <View key={index} style={styles.booked}>
            <Icon icon="checkFill" size={16} />
            <I18Text tx={offer.tx} size="xs" weight="medium" color={INK.green} />
          </View>
        ) : isWalkthroughStep && offer.tx === JOIN ? (
          <WalkthroughStep key={index} name="button" order={2} label={t(JOIN)}>
            {button(offer, index)}
          </WalkthroughStep>
        ) : (
          button(offer, index)
        ),
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'flex-end', gap: 8 },
  wide: { flex: 1 },
  /** The others stand at the end. */
  first: { marginEnd: 'auto' },
  booked: { flexDirection: 'row', alignItems: 'center', gap: 6, minHeight: 36, paddingHorizontal: 12 },
});
