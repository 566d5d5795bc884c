/** In a browser a press takes the focus from the field, and with it the keyboard: not so within this view. */
export const keepKeyboard = { onMouseDown: (event: { preventDefault: () => void }): void => event.preventDefault() };
