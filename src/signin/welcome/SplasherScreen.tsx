import { useAppSelector } from '@/core/store/store';

import { SplasherGlobal } from './SplasherGlobal';
import { SplasherVN } from './SplasherVN';

/** The region service may answer after the screen has appeared; the other welcome then takes its place. */
export default function SplasherScreen() {
  const isGlobal = useAppSelector((state) => state.USER.isGlobalIP);
  return isGlobal ? <SplasherGlobal /> : <SplasherVN />;
}
