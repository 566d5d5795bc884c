import { Screen } from '@/ui';

export const ResultPricingGlobalScreen = () => <Screen />;
