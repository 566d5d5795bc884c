import { Screen } from '@/ui';

/** Under construction. */
const ListLevelRoadmapScreen = () => <Screen />;

export default ListLevelRoadmapScreen;
