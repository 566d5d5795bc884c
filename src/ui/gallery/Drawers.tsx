import { useState } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';

import { Drawer } from '../drawer/Drawer';
import { LongList } from '../list';
import { I18Text } from '../text/I18Text';
import { COLOR } from '../theme';
import { Opener } from './Opener';
import { Section } from './Section';

const rows = Array.from({ length: 40 }, (_, row) => `Line ${row + 1}`);
const drawRow = ({ item }: { item: string }) => <I18Text text={item} style={styles.row} />;

/** What it holds stays when it is shut, and when it changes sides. */
export function Drawers() {
  const [isShown, setShown] = useState(false);
  const [side, setSide] = useState<'end' | 'bottom'>('bottom');
  return (
    <Section title="Drawer, from below or at the side">
      <View style={styles.area}>
        <Opener label="Drawer" onPress={() => setShown(!isShown)} />
        <Drawer isShown={isShown} side={side} label="Drawer" onClose={() => setShown(false)}>
          <LongList data={rows} keyExtractor={String} renderItem={drawRow} />
          <TextInput aria-label="Unsent" defaultValue="" style={styles.field} />
        </Drawer>
      </View>
      <Opener label="Other side" onPress={() => setSide(side === 'end' ? 'bottom' : 'end')} />
    </Section>
  );
}

const styles = StyleSheet.create({
  area: { width: '100%', height: 400, borderRadius: 12, padding: 12, backgroundColor: COLOR.white, overflow: 'hidden' },
  row: { paddingHorizontal: 16, paddingVertical: 10 },
  field: { height: 44, flexShrink: 0, paddingHorizontal: 16, backgroundColor: COLOR.gray[100] },
});
