import { StyleSheet, View } from 'react-native';

import { EmbeddedPage } from '@/ui';
import { isTablet } from '@/ui/layout/deviceLayout';
import { COLOR } from '@/ui/theme';

interface SlideViewDemoProps {
  url: string;
  label: string;
  loadDone: () => void;
}

/** What the two talk about. On tablets it keeps the shape of slides. */
export const SlideViewDemo = ({ url, label, loadDone }: SlideViewDemoProps) => (
  <View style={[styles.frame, isTablet && styles.stage]}>
    <View style={isTablet ? styles.slide : styles.frame}>
      <EmbeddedPage url={url} label={label} onLoaded={loadDone} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  frame: { flex: 1 },
  stage: { alignItems: 'center', justifyContent: 'center', backgroundColor: COLOR.gray[900] },
  slide: { width: '100%', maxHeight: '100%', aspectRatio: 4 / 3 },
});
