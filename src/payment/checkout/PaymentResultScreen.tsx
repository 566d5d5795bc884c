import { Screen } from '@/ui';

/** Older links name it; there is nothing to show. */
export const PaymentResultScreen = () => <Screen />;
