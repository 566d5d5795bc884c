import { Screen } from '@/ui';

export const PricingGlobalScreen = () => <Screen />;
