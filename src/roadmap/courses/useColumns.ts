import { useScreenSize } from '@/ui/layout/useScreenSize';

/** With its edges a card needs this much. */
const CARD_WIDTH = 340;

/** How many courses have room side by side. */
export const useColumns = (): number => Math.max(1, Math.floor(useScreenSize().width / CARD_WIDTH));
