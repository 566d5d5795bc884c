import { Screen } from '@/ui';

/** Under construction. */
const HomeScreen = () => <Screen />;

export default HomeScreen;
