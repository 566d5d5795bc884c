export { ActionSheetCustomProvider, type ActionSheetOptions, useActionSheet } from './ActionSheetCustomProvider';
