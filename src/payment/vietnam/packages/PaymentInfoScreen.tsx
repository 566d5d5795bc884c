import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';

import { useParams } from '@/shell/router';
import { COLOR } from '@/ui/theme';

import { PaymentProvider } from './PaymentProvider';
import { UIPaymentInfo } from './UIPaymentInfo';

/** Of one colour with the benefits below it. */
const HEADER = {
  headerShown: true,
  headerShadowVisible: false,
  headerStyle: { backgroundColor: COLOR.primary[100] },
  title: '',
};

/** Where learners in Vietnam choose a package of sessions, with a coupon if they have one. */
export function PaymentInfoScreen() {
  const navigation = useNavigation();
  useLayoutEffect(() => navigation.setOptions(HEADER), [navigation]);
  return (
    <PaymentProvider voucher={useParams('Payment').voucher}>
      <UIPaymentInfo />
    </PaymentProvider>
  );
}
