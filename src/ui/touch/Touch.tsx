import './touch.css';

import { Pressable } from 'react-native';

import { pressedByEnter } from './pressedByEnter';
import { passedOver, type TouchProps } from './types';

/** What the style sheet beside this file answers to. */
const mark = { dataSet: { touch: '' } };

/** The second half of a double click would mark all texts of the page that the first one has led to. */
function leaveTextsUnmarked(): void {
  let isTouch = false;
  const follow = (event: MouseEvent) => {
    if (event.detail === 1) isTouch = (event.target as Element).closest('[data-touch]') !== null;
    else if (isTouch) event.preventDefault();
  };
  document.addEventListener('mousedown', follow, true);
}
if (typeof document !== 'undefined') leaveTextsUnmarked();

/** Whatever can be pressed: it answers finger, pointer and keys, and is large enough for a finger. */
export const Touch = (props: TouchProps) => (
  <Pressable
    {...(props.role === 'group' && passedOver)}
    {...(props.role === 'link' && pressedByEnter(props))}
    {...props}
    {...mark}
  />
);
