import { Screen } from '@/ui';

export const CoursePurchaseHistory = () => <Screen />;
