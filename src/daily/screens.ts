/** Lists of topics. They are small and share their rows, so they arrive together. */
export { default as ListHashtagScreen } from './hashtag/ListHashtagScreen';
export { default as SearchScreen } from './search/SearchScreen';
export { default as DailyAllDiffLevelTopic } from './tab/DailyAllDiffLevelTopic';
