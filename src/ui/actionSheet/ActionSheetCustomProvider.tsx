import { createContext, type ReactNode, useContext, useEffect, useMemo, useState } from 'react';

import { lazyView } from '../lazyView';
import type { ActionSheetProps } from './ActionSheet';

interface ActionSheetOptions extends Pick<
  ActionSheetProps,
  'options' | 'destructiveButtonIndex' | 'cancelButtonIndex' | 'descriptionIndex' | 'label'
> {}

export interface ActionSheetService {
  /** Hands over the index of the chosen option, once the sheet has left. -1 as an index means none of the options. */
  showActionSheetWithOptions: (settings: ActionSheetOptions, onChosen?: (index: number) => void) => void;
}

interface Request extends ActionSheetOptions {
  onChosen?: (index: number) => void;
}

/** What the callback opens must not meet the leaving sheet. */
const GONE_AFTER_MS = 350;

const ActionSheet = lazyView(() => import('./ActionSheet'), { isAhead: true });

const Context = createContext<ActionSheetService>({ showActionSheetWithOptions: () => undefined });

/** The app's one list of choices. */
export const useActionSheet = (): ActionSheetService => useContext(Context);

const feel = (): Promise<void> =>
  import('expo-haptics').then((haptics) => haptics.selectionAsync()).catch(() => undefined);

interface ActionSheetCustomProviderProps {
  /** Reports when another page comes to stand below: the choices were those of the page before. Gives the way to stop. */
  onPageChange?: (listener: () => void) => () => void;
  children: ReactNode;
}

export function ActionSheetCustomProvider({ onPageChange, children }: ActionSheetCustomProviderProps) {
  const [isVisible, setVisible] = useState(false);
  const [request, setRequest] = useState<Request>();
  useEffect(() => onPageChange?.(() => setVisible(false)), [onPageChange]);

  const service = useMemo<ActionSheetService>(
    () => ({
      showActionSheetWithOptions(settings, onChosen) {
        void feel();
        setRequest({ ...settings, onChosen });
        setVisible(true);
      },
    }),
    [],
  );

  const close = () => setVisible(false);
  const select = (index: number) => {
    // A second press on the leaving sheet is none.
    if (!isVisible) return;
    close();
    setTimeout(() => request?.onChosen?.(index), GONE_AFTER_MS);
  };
  return (
    <Context value={service}>
      {children}
      {request && <ActionSheet {...request} isVisible={isVisible} onClose={close} onSelect={select} />}
    </Context>
  );
}
