/** They arrive together: a learner goes from the courses to the lessons of one. */
export { default as RoadmapDetailScreen } from './detail/RoadmapDetailScreen';
export { default as RoadmapTabScreen } from './courses/RoadmapMain';
export { RoadmapLoads } from './main/RoadmapLoads';
export { default as TargetScreen } from './targets/TargetScreen';
