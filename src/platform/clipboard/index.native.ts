export { setStringAsync as putOnClipboard } from 'expo-clipboard';
