import type { ReactElement } from 'react';

/** Under construction. */
export const ListTopicView = ({ header }: { header: ReactElement }) => header;
