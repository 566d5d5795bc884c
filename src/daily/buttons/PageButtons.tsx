import { StyleSheet, View } from 'react-native';

import { MainButton } from '@/ui';

import { OfferTooltip } from './OfferTooltip';
import { inGroups, type Offer } from './topicOffers';

interface PageButtonsProps {
  offers: readonly Offer[];
  onTake: (offer: Offer) => void;
}

/** A topic's buttons at the foot of its own page, side by side. What holds several of them back is said once. */
export const PageButtons = ({ offers, onTake }: PageButtonsProps) => (
  <View style={styles.row}>
    {inGroups(offers).map((group, place) => (
      <View key={place} style={[styles.group, { flexGrow: group.length }]}>
        {group[0]?.tooltip && <OfferTooltip tooltip={group[0].tooltip} />}
        <View style={styles.buttons}>
          {group.map((offer, index) => (
            <MainButton
              key={index}
              tx={offer.tx}
              look={offer.look === 'again' ? 'yellow' : 'primary'}
              disabled={!offer.isEnabled}
              onPress={() => onTake(offer)}
              style={styles.button}
            />
          ))}
        </View>
      </View>
    ))}
  </View>
);

/** Two have room side by side on the smallest phones, one on a page at 200 %. */
const NARROWEST = 120;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-end', gap: 12 },
  group: { flexShrink: 1, flexBasis: 0, minWidth: NARROWEST, gap: 12 },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  button: { flex: 1, minWidth: NARROWEST },
});
