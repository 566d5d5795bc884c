import { CourseSheets } from '../sheets/CourseSheets';
import { RoadmapTopicList } from './RoadmapTopicList';

/** The lessons of the course on show, and what their cards ask. */
const LessonsPage = () => (
  <CourseSheets>
    <RoadmapTopicList />
  </CourseSheets>
);
export default LessonsPage;
