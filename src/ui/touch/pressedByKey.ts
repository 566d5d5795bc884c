import type { KeyboardEvent } from 'react';

import type { TouchProps } from './types';

/** Of what can be pressed, a browser here knows only buttons by all their keys: these are the missing ones. */
const MISSING: Partial<Record<NonNullable<TouchProps['role']>, string>> = {
  link: 'Enter',
  switch: ' ',
  checkbox: ' ',
  radio: ' ',
  tab: ' ',
};

/** The key clicks, as it does on a button: whoever waits for the next press hears of it, too. */
export function pressedByKey({ role, disabled }: TouchProps): object | undefined {
  const key = role && MISSING[role];
  if (!key || disabled) return undefined;
  const onKeyDown = (event: KeyboardEvent<HTMLElement>) => {
    // What is typed into a field inside belongs to the field.
    if (event.key !== key || event.target !== event.currentTarget) return;
    // Space would scroll the page, too.
    event.preventDefault();
    if (!event.repeat) event.currentTarget.click();
  };
  return { onKeyDown };
}
