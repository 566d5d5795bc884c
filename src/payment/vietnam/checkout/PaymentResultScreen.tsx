import { Screen } from '@/ui';

/** Has nothing to show: what became of a purchase stands on the page of that purchase. */
export const PaymentResultScreen = () => <Screen />;
