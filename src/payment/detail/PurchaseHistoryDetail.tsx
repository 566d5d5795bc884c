/*
 * An empty screen: it renders `Screen` with no content of its own.
 */
import { Screen } from '@/ui';

export const PurchaseHistoryDetail = () => <Screen />;
