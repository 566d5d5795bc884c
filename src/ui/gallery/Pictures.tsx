import { View } from 'react-native';

import { LottieAnimationView } from '../animations';
import { iconRegistry } from '../icons';
import {
  AutoImage,
  Avatar,
  Image,
  ImageModal,
  ImageSharedElement,
  ShimmerPlaceholder,
  useImageViewer,
} from '../images';
import { Video } from '../video/Video';
import { Opener } from './Opener';
import { Section } from './Section';

const PICTURE = '/icons/mountain.svg';
const MISSING = '/missing.png';
const box = { width: 96, height: 96, borderRadius: 12 };

const SEVERAL = ['mountain', 'tavoOk', 'tavoLike'].map((name) => `/icons/${name}.svg`);

function Several() {
  const { open, viewer } = useImageViewer(SEVERAL, 'Several pictures');
  return (
    <>
      <Opener label="Several pictures" onPress={() => open(1)} />
      {viewer}
    </>
  );
}

export const Pictures = () => (
  <Section title="Image, ImageModal, Avatar, Video, ImageSharedElement, AutoImage, ShimmerPlaceholder, animations">
    <Image source={{ uri: PICTURE }} style={box} accessibilityLabel="A mountain" />
    <Image source={{ uri: PICTURE }} contentFit="contain" style={box} />
    <Image source={{ uri: MISSING }} style={box} />
    <Image source={{ uri: MISSING }} defaultSource={iconRegistry.imageDefault} style={box} />
    <ImageModal source={{ uri: PICTURE }} style={{ width: 160, aspectRatio: 1.7 }} accessibilityLabel="Look closely" />
    <ImageSharedElement source={{ uri: MISSING }} style={box} />
    <ImageSharedElement source={{ uri: PICTURE }} style={box} />
    <AutoImage source={{ uri: PICTURE }} maxWidth={120} />
    <Several />
    <Avatar uri={PICTURE} size={64} country="VN" />
    <Avatar uri="" size={40} country="GB" />
    <Video id="sample" label="A video" style={{ width: 200, height: 112, borderRadius: 12 }} />
    <View style={{ width: 200 }}>
      <ShimmerPlaceholder loading shimmerStyle={{ height: 80, borderRadius: 12 }} />
      <ShimmerPlaceholder loading width={140} />
      <ShimmerPlaceholder loading width={90} />
    </View>
    <LottieAnimationView type="loadingDot" style={box} />
  </Section>
);
