import './touch.css';
import { Pressable } from 'react-native';

import { pressedByKey } from './pressedByKey';
import { passedOver, type TouchProps } from './types';

/** What the style sheet beside this file answers to. */
const mark = { dataSet: { touch: '' } };

/** Whatever can be pressed: it answers finger, pointer and keys, and is large enough for a finger. */
export const Touch = (props: TouchProps) => (
  <Pressable {...(props.role === 'group' && passedOver)} {...pressedByKey(props)} {...props} {...mark} />
);
