import { useScreenSize } from '@/ui/layout/useScreenSize';

const SHARE = 0.3;

/** How large a popup's picture is. In a low window it leaves room for the words. */
export const usePictureSize = (size: number): number => Math.min(size, useScreenSize().height * SHARE);
