import { type Ref, useEffect, useMemo, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { SPACE } from '../layout/space';
import { LongList, type LongListRef } from '../list';
import { BottomSheet, type BottomSheetRef, useSheet } from '../sheet';
import { I18Text } from '../text/I18Text';
import { COLOR, INK } from '../theme';
import { choosesAtOnce } from '../touch/choosesAtOnce';
import { OptionRow, ROW_HEIGHT } from './OptionRow';
import { found, keyOf } from './options';
import type { PickerProps } from './PickerAnchor';
import { SearchBar } from './SearchBar';

interface PickerSheetProps<Value> extends Omit<PickerProps<Value>, 'children' | 'style' | 'testID'> {
  ref?: Ref<BottomSheetRef>;
}

/** So many are seen at a glance. */
const GLANCE = 12;

/** A sheet of many values to choose one from. Its search stays for as long as its owner does. */
export function PickerSheet<Value>({ ref, label, onPick, ...list }: PickerSheetProps<Value>) {
  const sheet = useSheet(ref ?? null);
  const [search, setSearch] = useState('');
  const close = () => sheet.current?.dismiss();
  const pick = (value: Value) => {
    onPick(value);
    close();
  };
  return (
    <BottomSheet ref={sheet} height={0.9} label={label}>
      {list.options.length > GLANCE && <SearchBar value={search} onChange={setSearch} onLeave={close} />}
      <Options {...list} search={search} onPick={pick} />
    </BottomSheet>
  );
}

type OptionsProps<Value> = Pick<PickerSheetProps<Value>, 'options' | 'value' | 'onPick'> & { search: string };

function Options<Value>({ options, value, search, onPick }: OptionsProps<Value>) {
  const list = useRef<LongListRef>(null);
  const rows = useMemo(() => found(options, search), [options, search]);
  useEffect(() => {
    const index = rows.findIndex((option) => option.value === value);
    if (index > 0) list.current?.scrollToIndex({ index, viewPosition: 0.5, animated: false });
    // Only when it opens.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, []);
  return (
    <View role="radiogroup" {...choosesAtOnce} style={styles.list}>
      <LongList
        ref={list}
        data={rows}
        rowHeight={rows.some(({ section }) => section !== undefined) ? undefined : ROW_HEIGHT}
        keyExtractor={keyOf}
        contentContainerStyle={styles.rows}
        ListEmptyComponent={
          search === '' ? undefined : (
            <I18Text
              tx="profile.friends.no_result_search"
              txOptions={{ name: search }}
              color={INK.gray}
              align="center"
              style={styles.nothing}
            />
          )
        }
        renderItem={({ item, index }) => (
          <>
            {item.section !== undefined && item.section !== rows[index - 1]?.section && (
              <I18Text text={item.section} role="heading" weight="bold" style={styles.section} />
            )}
            <OptionRow option={item} isChosen={item.value === value} onPick={onPick} />
          </>
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  rows: { paddingBottom: SPACE.page },
  section: { paddingHorizontal: SPACE.page, paddingVertical: 6, backgroundColor: COLOR.gray[100] },
  nothing: { padding: 24 },
});
