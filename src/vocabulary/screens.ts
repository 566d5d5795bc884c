/** They arrive together: a learner goes from one to the next. */
export { VocabularyScreen } from './book/VocabularyScreen';
export { VocabularyScreenV2 } from './book/VocabularyScreenV2';
export { LearnNewVocabScreen } from './cards/LearnNewVocabScreen';
export { PracticeResultScreen } from './exam/PracticeResultScreen';
export { PracticeVocabScreen } from './exam/PracticeVocabScreen';
export { AddVocabularyScreen } from './own/AddVocabularyScreen';
export { EditVocabularyScreen } from './own/EditVocabularyScreen';
export { VocabTopicScreen } from './topic/VocabTopicScreen';
