import type { ReactElement } from 'react';

/** Under construction. */
export const ListCambridgeView = ({ topView }: { topView: ReactElement }) => topView;
