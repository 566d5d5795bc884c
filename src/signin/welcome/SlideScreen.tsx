import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { backKey } from '@/platform/backKey';
import { $router, useBackStep } from '@/shell/router';
import { MainButton } from '@/ui/button/MainButton';
import { Icon, pictures } from '@/ui/icons';
import { Image } from '@/ui/images/Image';
import { isTablet } from '@/ui/layout/deviceLayout';
import { SPACE } from '@/ui/layout/space';
import { Dots, Pager } from '@/ui/pager';
import { Screen } from '@/ui/screen/Screen';
import { I18Text } from '@/ui/text/I18Text';
import { COLOR } from '@/ui/theme';

const slides = [
  { picture: 'slide_one', caption: 'global.descriptionSlideOne' },
  { picture: 'slide_two', caption: 'global.descriptionSlideTwo' },
  { picture: 'slide_three', caption: 'global.descriptionSlideThree' },
] as const;

/** Shows learners from abroad around before the welcome screen. */
export default function SlideScreen() {
  const { width, height } = useWindowDimensions();
  const [index, setIndex] = useState(0);
  const pictureWidth = Math.min(isTablet ? width * 0.4 : width, (height * 0.62 * 4) / 5);

  const next = () => (index === slides.length - 1 ? $router.replace('Splasher') : setIndex(index + 1));
  useBackStep(() => (index === 0 ? backKey.exitApp() : setIndex(index - 1)));

  return (
    <Screen safeAreaEdges={['top', 'bottom']} backgroundColor={COLOR.background[100]}>
      <Image source={pictures.bg_slide} style={[StyleSheet.absoluteFill, { width, height }]} resizeMode="cover" />
      <Pager index={index} onTurn={setIndex} isEager>
        {slides.map(({ picture, caption }) => (
          <View key={picture} style={styles.slide}>
            <Image
              source={pictures[picture]}
              style={[styles.picture, { width: pictureWidth, height: (pictureWidth * 5) / 4 }]}
              resizeMode="contain"
            />
            <I18Text tx={caption} weight="bold" size={24} align="center" style={styles.caption} />
          </View>
        ))}
      </Pager>
      <View style={styles.foot}>
        <Dots count={slides.length} index={index} />
        <MainButton tx="slide.buttonNext" onPress={next}>
          <Icon icon="caretRight" color={COLOR.gray[900]} containerStyle={styles.caret} />
        </MainButton>
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  slide: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: SPACE.blocks, paddingHorizontal: SPACE.page },
  /** Leaves the caption its room. */
  picture: { flexShrink: 1, maxWidth: '100%', borderRadius: 24 },
  caption: { maxWidth: 400 },
  foot: { width: isTablet ? '30%' : '100%', alignSelf: 'center', gap: 20, padding: SPACE.dialog },
  caret: { position: 'absolute', end: 20, top: 13, pointerEvents: 'none' },
});
