import type { ImageURISource } from 'react-native';

import { fileOf } from './fileOf';
import { iconSizes, pictureSizes } from './sizes';

type Size = number | readonly [number, number];

function sources<Name extends string>(sizes: Record<Name, Size>) {
  const rows = Object.entries<Size>(sizes).map(([name, size]) => {
    const [width, height] = typeof size === 'number' ? [size, size] : size;
    return [name, { uri: `/icons/${fileOf(name)}.svg`, width, height }];
  });
  return Object.fromEntries(rows) as Record<Name, ImageURISource>;
}

/** Every icon by name, as a source that any image view takes. */
export const iconRegistry = sources(iconSizes);

/** Large pictures of single screens. */
export const pictures = sources(pictureSizes);
