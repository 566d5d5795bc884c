import { Screen } from '@/ui';

export const PaymentResultScreen = () => <Screen />;
