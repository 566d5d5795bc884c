export { Dots } from './Dots';
export { Pager } from './Pager';
export { type TabPage, TabView } from './TabView';
export { useReadInFront } from './useReadInFront';
