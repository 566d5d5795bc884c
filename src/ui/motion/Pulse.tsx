import { movement, MovingView } from './MovingView';
import { prefersStillness } from './prefersStillness';

interface PulseProps {
  /** Across, at its largest. */
  size: number;
  color: string;
}

/** A disc that grows and fades, over and over: something is on its way. */
export const Pulse = ({ size, color }: PulseProps) => (
  <MovingView
    style={[
      { width: size, height: size, borderRadius: size / 2, backgroundColor: color },
      prefersStillness() ? { opacity: 0.5 } : pulse,
    ]}
  />
);

const pulse = movement({
  animationName: { from: { transform: 'scale(0)', opacity: 1 }, to: { transform: 'scale(1)', opacity: 0 } },
  animationDuration: '1200ms',
  animationIterationCount: 'infinite',
  animationTimingFunction: 'ease-out',
});
