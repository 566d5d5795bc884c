/*
 * Tells a learner without lessons where they stand and offers ways to buy. The upper part shows
 * the learner's name and level, the middle one advertises, and the lower one lists the suggested
 * packages if there are any. The general "Buy now" stands beside the words on a tablet and below
 * the picture on a phone, with one handler for both. Each package row has a handler of its own
 * that takes its package along.
 */
import { StyleSheet, View } from 'react-native';

import type { SubscriptionPackage } from '@/core/model/paymentRecords';
import { useAppLevel, useChild } from '@/core/store/accessors';
import { $router } from '@/shell/router';
import { wayToPlans } from '@/shell/router/wayToPlans';
import { I18Text, Icon, MainButton } from '@/ui';
import { isTablet } from '@/ui/layout/deviceLayout';
import { SPACE } from '@/ui/layout/space';
import { COLOR, INK, paint } from '@/ui/theme';

import { PackageItem } from './PackageItem';

const Tile = ({ name, value }: { name: string; value: string }) => (
  <View style={styles.tile}>
    <I18Text text={name} size="xs" align="center" />
    <I18Text text={value} size={24} weight="medium" color={INK.orange} align="center" />
  </View>
);

/**
 * The sentence is cut into pieces, each a text of its own: the row that holds them can then wrap
 * between pieces, and some can have a background. `words` and `tag` share one size so that they
 * read as one line.
 */
const words = (text: string) => <I18Text text={text} size={28} />;
const tag = (text: string) => <I18Text text={text} size={28} style={styles.tag} />;

/** No lesson is left: what that means, and how to get more. */
export function SubcriptionCard({ item: packages }: { item: readonly SubscriptionPackage[] }) {
  // The user may be missing. Name and level then become empty texts, and the card keeps its shape.
  const user = useChild();
  const levelName = useAppLevel(user?.level)?.name ?? '';
  // A tablet goes where `wayToPlans` says for this user: its result is spread into the arguments
  // of `navigate`. A phone opens "Pricing" without a chosen package, unlike the rows below.
  const buy = () => (isTablet ? $router.navigate(...wayToPlans(user)) : $router.push('Pricing'));
  // The prop `item` is the whole list and is called `packages` here, because inside `map` the name
  // `item` means a single package. Of three packages, the one at index 2 is the last.
  return (
    <View style={styles.card}>
      <View style={styles.news}>
        <Icon icon="tavocryglobal" />
        <View style={styles.facts}>
          <I18Text
            text={`Oops! Dear ${user?.name ?? ''}, you don't have any lessons left.`}
            role="heading"
            size="xl"
            weight="medium"
            align="center"
          />
          <View style={styles.tiles}>
            <Tile name="Number of lessons" value="0" />
            <Tile name="Your Level" value={levelName} />
          </View>
        </View>
      </View>
      <View style={styles.offer}>
        <View style={styles.facts}>
          <View style={styles.words}>
            {words('Improve your English skills with our more than')}
            {tag('10,000 topics')}
            {words('and')}
            {tag('1000+ teachers')}
            {words('now!')}
          </View>
          {isTablet && <MainButton label="Buy now" onPress={buy} style={styles.buy} />}
        </View>
        <Icon icon="tavofighting" />
        {!isTablet && <MainButton label="Buy now" onPress={buy} />}
      </View>
      {packages.length > 0 && (
        <View style={styles.packages}>
          {packages.map((item, index) => (
            <PackageItem
              key={item.id}
              item={item}
              index={index}
              isLastItem={index === packages.length - 1}
              onPress={() => $router.push('Pricing', { package: item })}
            />
          ))}
        </View>
      )}
    </View>
  );
}

/**
 * Read once, when the module loads. Both the news and the offer follow it.
 */
const direction = isTablet ? 'row' : 'column';

const styles = StyleSheet.create({
  card: {
    gap: SPACE.blocks,
    marginHorizontal: SPACE.page,
    borderRadius: 16,
    padding: SPACE.card,
    backgroundColor: COLOR.white,
  },
  news: { flexDirection: direction, alignItems: 'center', gap: 16 },
  facts: { flexGrow: isTablet ? 1 : 0, flexShrink: 1, alignSelf: isTablet ? 'center' : 'stretch', gap: SPACE.blocks },
  tiles: { flexDirection: 'row', gap: 12 },
  tile: { flex: 1, gap: 4, borderRadius: 12, padding: 12, backgroundColor: COLOR.background[500] },
  offer: {
    flexDirection: direction,
    alignItems: 'center',
    gap: 16,
    borderWidth: 1,
    borderColor: COLOR.gray[150],
    borderRadius: 16,
    padding: SPACE.card,
  },
  words: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8, rowGap: 4 },
  tag: { ...paint(COLOR.primary[100]), borderRadius: 10, paddingHorizontal: 10, overflow: 'hidden' },
  buy: { alignSelf: 'flex-start', paddingHorizontal: 32 },
  packages: { borderWidth: 1, borderColor: COLOR.gray[150], borderRadius: 16 },
});
