/** Under construction. */
export const RoadmapTopicItemSkeleton = () => null;
