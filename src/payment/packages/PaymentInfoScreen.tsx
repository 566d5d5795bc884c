import { Screen } from '@/ui';

export const PaymentInfoScreen = () => <Screen />;
