import { popups } from '../services';
import type { PopupOperations } from './types';

/** The popup queue, for whoever offers or closes a popup. */
export const usePopup = (): PopupOperations => popups;
