// @ts-expect-error Only browsers still have it, and the types are those of phones.
import { InteractionManager } from 'react-native';

// Without this the next rows of a list wait until the browser is idle. A busy one may never be: the list then ends too
// early. It has to come before the first animation, since everything waits behind what already waits for idleness.
InteractionManager.setDeadline(8);
