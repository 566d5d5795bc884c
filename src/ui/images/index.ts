export { AutoImage, useAutoImage } from './AutoImage';
export { Avatar } from './Avatar';
export { Image } from './Image';
export { ImageModal } from './ImageModal';
export { ImageSharedElement } from './ImageSharedElement';
export { ShimmerPlaceholder } from './ShimmerPlaceholder';
export { useImageViewer } from './useImageViewer';
export { usePicturePicker } from './usePicturePicker';
