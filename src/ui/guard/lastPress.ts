interface Press {
  nativeEvent: { pageX: number; pageY: number };
}

/** Where the finger or the pointer was last. */
export const lastPress = { x: 0, y: 0 };

export function notePress({ nativeEvent: { pageX, pageY } }: Press): void {
  lastPress.x = pageX;
  lastPress.y = pageY;
}
