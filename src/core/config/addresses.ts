import { settings } from './settings';

/** Stands in for people without a picture. */
export const IMAGE_DEFAULT = `${settings.images}/images/f5235548-59ee-4585-b77b-ea88b6587867.png`;

/** The page with the rules of the community rooms. */
export const getUrlRoleGroupTalk = (language = 'en'): string => `${settings.website}/${language}/group-talk-rule.html`;
