export { ButtonLeft } from './ButtonLeft';
export { HeaderRight } from './HeaderRight';
export { HeaderTime } from './HeaderTime';
export { TopLeftIcon } from './TopLeftIcon';
export { TopRightView } from './TopRightView';
