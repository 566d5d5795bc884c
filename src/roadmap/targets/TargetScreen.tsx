import { Screen } from '@/ui';

/** Under construction. */
const TargetScreen = () => <Screen />;

export default TargetScreen;
