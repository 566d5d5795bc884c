export { AutoImage, useAutoImage } from './AutoImage';
export { Image, type ImageProps } from './Image';
export { ImageModal } from './ImageModal';
export { ImageSharedElement } from './ImageSharedElement';
export { ShimmerLinearGradient } from './ShimmerLinearGradient';
export { ShimmerPlaceholder } from './ShimmerPlaceholder';
