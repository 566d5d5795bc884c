import { RefreshControl as PlatformControl } from 'react-native';

import { COLOR } from '../theme';
import type { RefreshControlProps } from './types';

/** For the `refreshControl` of lists and scroll views. */
export const RefreshControl = (props: RefreshControlProps) => (
  <PlatformControl colors={[COLOR.primary[500]]} tintColor={COLOR.primary[500]} {...props} />
);
