import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { Icon } from '../icons';
import { Image } from '../images';
import { LongList as List } from '../list';
import { I18Text } from '../text/I18Text';
import { COLOR, INK } from '../theme';

/** Few of them: a drawing costs a browser more than the photographs that lists show. */
const PICTURES = 10;
const rows = Array.from({ length: 2000 }, (_, row) => ({
  key: String(row),
  picture: { uri: `/images/teachers/${501 + (row % PICTURES)}.svg` },
}));

type Item = (typeof rows)[number];

const Row = memo(({ item: { key, picture } }: { item: Item }) => (
  <View style={styles.row}>
    <Image source={picture} style={styles.picture} />
    <View style={styles.texts}>
      <I18Text text={`Teacher ${key}`} weight="medium" />
      <I18Text text="Travel, films and food" size="xs" color={INK.gray} />
    </View>
    <Icon icon="chevronright" />
  </View>
));
const drawRow = ({ item }: { item: Item }) => <Row item={item} />;

const keyOf = ({ key }: Item) => key;

/** A list as long as any in the app, to scroll as fast as it goes. */
export const LongList = () => (
  <List testID="longList" data={rows} keyExtractor={keyOf} renderItem={drawRow} hasPlainRows style={styles.list} />
);

const styles = StyleSheet.create({
  list: { flex: 1, backgroundColor: COLOR.white },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, height: 72, paddingHorizontal: 16 },
  picture: { width: 48, height: 48, borderRadius: 24 },
  texts: { flex: 1 },
});
