/** A browser moves any view by itself. */
export { View as TransitionView } from 'react-native';
