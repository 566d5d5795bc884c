import type { Draft } from './ToolBarMessage';

/** Under construction: phrases that are sent with one tap. */
export const SuggestsMessage = (_props: { onSend: (draft: Draft) => void }): null => null;
