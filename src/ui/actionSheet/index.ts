export { ActionSheetCustomProvider, useActionSheet } from './ActionSheetCustomProvider';
