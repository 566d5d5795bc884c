import { type ReactNode, useState } from 'react';

import { lazyView } from '../lazyView';

const ImageViewer = lazyView(() => import('./ImageViewer'));

interface UseImageViewer {
  /** `open(2)` begins with the third picture. */
  open: (start?: number) => void;
  /** Its owner draws it anywhere. */
  viewer: ReactNode;
}

/** Opens pictures full screen. */
export function useImageViewer(uris: readonly string[], label?: string): UseImageViewer {
  const [shown, setShown] = useState<{ start: number; isOpen: boolean }>();
  const viewer = shown && (
    <ImageViewer
      uris={uris}
      start={shown.start}
      label={label}
      isShown={shown.isOpen}
      onClose={() => setShown({ ...shown, isOpen: false })}
      onGone={() => setShown(undefined)}
    />
  );
  return { open: (start = 0) => setShown({ start, isOpen: true }), viewer };
}
