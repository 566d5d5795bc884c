import { StyleSheet } from 'react-native';

import { Screen } from '../screen/Screen';
import { Buttons } from './Buttons';
import { Frames } from './Frames';
import { Notices } from './Notices';
import { Overlays } from './Overlays';
import { Pictures } from './Pictures';
import { Texts } from './Texts';

/** Every shared component in its states, for those who build and look after them. */
const Gallery = () => (
  <Screen preset="scroll" safeAreaEdges={['top', 'bottom']} contentContainerStyle={styles.page}>
    <Notices />
    <Overlays />
    <Buttons />
    <Pictures />
    <Frames />
    <Texts />
  </Screen>
);

export default Gallery;

const styles = StyleSheet.create({
  page: { gap: 16, padding: 16 },
});
