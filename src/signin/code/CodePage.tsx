import { Motion } from '@/ui';

import { CodeStep } from './CodeStep';
import type { useCodeCheck } from './useCodeCheck';

/** Takes the place of the form that has asked for a code. */
export function CodePage({ check }: { check: ReturnType<typeof useCodeCheck> }) {
  return (
    <Motion isShown from="fade">
      <CodeStep check={check} />
    </Motion>
  );
}
