import { headset, mascotSvg } from '../../art/mascot.ts';
import { ink } from '../../art/palette.ts';
import { groupSvg } from '../../art/shape.ts';

/** Who answers in the support chat. It is shown very small, so the face fills it. */
export const team =
  `<svg xmlns="http://www.w3.org/2000/svg" width="256" height="256" viewBox="12 5 176 176">` +
  `<path d="M0 -10H200V190H0Z" fill="${ink.sky}"/>${mascotSvg('happy', { bust: true })}${groupSvg({ name: 'headset', shapes: headset })}</svg>`;
