import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';

import { Config } from '@/core/config/Config';
import { $t } from '@/i18n';
import { hostOf } from '@/platform/links';
import { ButtonLeft } from '@/shell/header';
import { $router, type Destination } from '@/shell/router';
import { EmbeddedPage, Screen } from '@/ui';

import { useResultAfterLesson } from '../purchases/useResultAfterLesson';

interface PaymentPageProps {
  url: string;
  /** Above the page until it has come. */
  loadingTitle: string;
  /** In place of just closing, by the arrow above the page. */
  onLeave?: () => void;
  /** Each address that the page goes through, as far as it is known. */
  onAddress?: (address: string) => void;
  /** What shows when the page has come to its end. */
  result: Destination;
}

/** The web page on which one purchase is paid. Its address tells when that is over. */
export function PaymentPage({ url, loadingTitle, onLeave, onAddress, result }: PaymentPageProps) {
  const navigation = useNavigation();
  const [title, setTitle] = useState(loadingTitle);
  const [isOver, setOver] = useState(false);
  const hasLeft = useRef(false);
  // Something may have opened above: the result waits until the learner is back.
  const isInFront = useIsFocused();
  useResultAfterLesson(...result);

  useLayoutEffect(() => {
    const arrow = onLeave && { headerBackVisible: false, headerLeft: () => <ButtonLeft onPress={onLeave} /> };
    navigation.setOptions({ title, ...arrow });
  }, [navigation, title, onLeave]);
  useEffect(() => {
    if (!isOver || !isInFront || hasLeft.current) return;
    hasLeft.current = true;
    // Whoever has paid goes on from the purchase back to the tabs, not to the shop.
    $router.popToRoot();
    $router.push(...result);
  }, [isOver, isInFront, result]);

  const note = (address: string) => {
    onAddress?.(address);
    if (address.includes('result')) setOver(true);
  };
  return (
    <Screen safeAreaEdges={['bottom']} contentContainerStyle={styles.page}>
      <EmbeddedPage
        url={url}
        label={title}
        isOwn={hostOf(url) === hostOf(Config.PAYMENT_URL)}
        onAddress={note}
        // No browser tells the name of somebody else's page.
        onLoaded={(name) => setTitle(name || $t('payment.payment_paid'))}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
