import { type Ref, type RefObject, useImperativeHandle, useRef } from 'react';

import type { BottomSheetRef } from './BottomSheet';

/** For a sheet with content of its own: the owner opens it by `ref`, and the content closes it by what this returns. */
export function useSheet(ref: Ref<BottomSheetRef>): RefObject<BottomSheetRef | null> {
  const sheet = useRef<BottomSheetRef>(null);
  useImperativeHandle(
    ref,
    () => ({ present: () => sheet.current?.present(), dismiss: () => sheet.current?.dismiss() }),
    [],
  );
  return sheet;
}
