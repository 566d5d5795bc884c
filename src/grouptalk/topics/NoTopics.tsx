import type { Pages } from '@/core/paging/Pages';
import { useStateOf } from '@/core/State';
import type { TranslationKey } from '@/i18n';
import { MessageView } from '@/ui';

interface NoTopicsProps<Row extends object> {
  pages: Pages<Row>;
  tx: TranslationKey;
}

/** In place of an empty list. If the list could not be fetched, it offers another try. */
export function NoTopics<Row extends object>({ pages, tx }: NoTopicsProps<Row>) {
  const { failed } = useStateOf(pages.state);
  const retry = { tx: 'vocabulary.action_retry', look: 'quiet', onPress: () => void pages.refresh() } as const;
  return (
    <MessageView icon="zeriRevAtCorner" tx={tx} hint={failed && 'internet.unknown-error'} action={failed && retry} />
  );
}
