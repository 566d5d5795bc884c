export { useAppOrientation, useAppOrientationHost } from './useAppOrientation';
