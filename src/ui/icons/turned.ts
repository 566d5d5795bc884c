import { isRTL } from '@/i18n';

const POINTING = /^(back|previous|send|caretLeft|caretRight|chevronright|arrowRight|arrowBlueLeft|arrowBlueRight)$/;

/** What points along the lines turns with the layout. */
export const turned = (icon: string) => (isRTL && POINTING.test(icon) ? { transform: [{ scaleX: -1 }] } : undefined);
