import type { TutorialBlockConfig } from '@/core/model/topicRecords';

/** Under construction. */
export const BlockTutorialComponent = ({ config }: { config?: TutorialBlockConfig }) => (config ? null : null);
