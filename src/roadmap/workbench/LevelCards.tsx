import { Screen } from '@/ui';

/** Under construction. */
const LevelCards = () => <Screen />;

export default LevelCards;
