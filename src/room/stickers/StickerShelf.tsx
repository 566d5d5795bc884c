/*
 * Lists the stickers in rows, with a strip of tabs for their packages. Control runs both ways:
 * `jumpTo` takes a press in the strip to the list, and `follow` takes the list's scrolling back to
 * the strip. They share `chosen` and `jumpsUntil`, which silences `follow` while a jump is under
 * way. Row heights are calculated and not measured, so they must match the styles.
 */
import { memo, useId, useMemo, useRef, useState } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, StyleSheet, View } from 'react-native';

import type { Sticker } from '@/core/model/records';
import { useAppSelector } from '@/core/store/store';
import { I18Text, Image, LongList } from '@/ui';
import type { LongListRef } from '@/ui/list';
import { TabRow } from '@/ui/pager/TabRow';
import { COLOR, INK } from '@/ui/theme';

import { sectionAt, type StickerRow, stickerRows } from './stickerRows';

interface StickerShelfProps {
  /** Stickers in a row. */
  columns: number;
  /** Each package stands under its name. */
  hasNames?: boolean;
  /** Where the packages can be jumped to; above or below the stickers. */
  strip?: 'top' | 'bottom';
  onPick: (sticker: Sticker) => void;
}

/**
 * The height of a name, used by both the style and the calculation in `follow`.
 */
const NAME = 32;
/**
 * The padding around a row; it counts twice in the width and twice in the height.
 */
const EDGE = 4;
/** No jump takes longer. */
const JUMPS_WITHIN_MS = 800;

/** All stickers by package. The strip of packages follows the scrolling, and a press in it scrolls to a package. */
export function StickerShelf({ columns, hasNames = false, strip = 'bottom', onPick }: StickerShelfProps) {
  const id = useId();
  const packages = useAppSelector(({ configure }) => configure.emotions.packages);
  // Kept between renders, so the row objects stay the same until the packages or the columns
  // change.
  const rows = useMemo(() => stickerRows(packages, columns), [packages, columns]);
  const list = useRef<LongListRef>(null);
  const [chosen, setChosen] = useState(0);
  // A ref, because a change to it needs no new render. At 0 the strip follows the scrolling.
  const jumpsUntil = useRef(0);

  const jumpTo = (section: number) => {
    // Chosen at once, without waiting for the list to arrive.
    setChosen(section);
    const index = rows.findIndex((row) => row.section === section);
    // A package without rows is marked in the strip, but there is nowhere to scroll to.
    if (index === -1) return;
    jumpsUntil.current = Date.now() + JUMPS_WITHIN_MS;
    list.current?.scrollToIndex({ index, animated: true });
  };
  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    // On the way to a package others pass by, and one near the end never comes to the top.
    if (Date.now() < jumpsUntil.current) return;
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
    // With a width of 368 and 3 columns a cell is (368 - 8) / 3 = 120 wide, and as high, since
    // cells are square.
    const side = (layoutMeasurement.width - 2 * EDGE) / columns;
    // Such a row is 120 + 8 = 128 high, or 160 when it is the first of its package and carries the
    // name.
    const height = ({ first }: StickerRow) => side + 2 * EDGE + (hasNames && first === 0 ? NAME : 0);
    // One point of tolerance for fractional offsets: 699.5 + 300 reaches the end of a content
    // height of 1000.
    const isAtEnd = contentOffset.y + layoutMeasurement.height >= contentSize.height - 1;
    // At the end the last package is chosen even if an earlier one is still at the top. An empty
    // list falls back to 0.
    setChosen((isAtEnd ? rows.at(-1)?.section : sectionAt(rows, contentOffset.y, height)) ?? 0);
  };

  const packs = (
    <View style={styles.strip}>
      <TabRow
        id={id}
        tabs={packages.map(({ name, image_url }, place) => ({
          key: String(place),
          badge: <Image source={image_url} contentFit="contain" accessibilityLabel={name} style={styles.pack} />,
        }))}
        index={chosen}
        onPick={jumpTo}
        look="pills"
      />
    </View>
  );
  // A press in the strip touches the shelf as well, but the touch starts before the press is
  // reported, so `jumpTo` sets its time after this reset.
  return (
    // A finger stops what moves by itself.
    <View style={styles.shelf} onTouchStart={() => (jumpsUntil.current = 0)}>
      {strip === 'top' && packs}
      <LongList
        ref={list}
        data={rows}
        keyExtractor={keyOf}
        renderItem={({ item }) => <Row row={item} columns={columns} hasName={hasNames} onPick={onPick} />}
        onScroll={follow}
        hasPlainRows
        style={styles.list}
      />
      {strip === 'bottom' && packs}
    </View>
  );
}

/**
 * Stands outside the component, so the list gets the same function at each render.
 */
const keyOf = ({ key }: StickerRow) => key;

interface RowProps extends Pick<StickerShelfProps, 'columns' | 'onPick'> {
  row: StickerRow;
  hasName: boolean;
}

/**
 * While only `chosen` changes, the props stay the same and `memo` spares the rows a render.
 * `first` is the place of the row's first sticker in its package: with `first` at 3 the labels
 * count 4, 5, 6.
 */
const Row = memo(({ row: { name, first, stickers }, columns, hasName, onPick }: RowProps) => (
  <View>
    {hasName && first === 0 && (
      <I18Text text={name} role="heading" size="xs" color={INK.gray} align="center" style={styles.name} />
    )}
    <View style={styles.row}>
      {stickers.map((sticker, place) => (
        <View key={sticker.id} style={[styles.cell, { width: `${100 / columns}%` }]}>
          <Image
            source={sticker.image_url}
            contentFit="contain"
            accessibilityLabel={`${name} ${first + place + 1}`}
            onPress={() => onPick(sticker)}
            style={styles.sticker}
          />
        </View>
      ))}
    </View>
  </View>
));

const styles = StyleSheet.create({
  shelf: { flex: 1, minHeight: 0 },
  list: { flex: 1 },
  name: { height: NAME, lineHeight: NAME },
  row: { flexDirection: 'row', padding: EDGE },
  cell: { aspectRatio: 1, padding: 8 },
  sticker: { flex: 1, borderRadius: 12 },
  strip: { flexDirection: 'row', padding: 4, backgroundColor: COLOR.gray[100] },
  pack: { width: 32, height: 32 },
});
