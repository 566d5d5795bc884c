import { type RefObject, useEffect, useRef, useState } from 'react';

import { isRTL } from '@/i18n';

import type { PulledBy } from './types';

interface PullOptions {
  pulledBy: PulledBy;
  /** The edge that it leaves by. */
  towards?: 'bottom' | 'end';
  /** How far from its highest place the sheet rests now. */
  rest: number;
  /** Called with the way from the highest place and the speed, in points a millisecond. */
  onLetGo: (way: number, speed: number) => void;
}

interface Pull {
  /** From where the sheet rests. */
  way: number;
  isHeld: boolean;
}

const AT_REST: Pull = { way: 0, isHeld: false };

/** What has lain still for this long throws nothing. */
const STILL_AFTER_MS = 80;

/** Beyond its highest place a sheet hardly follows. */
const resist = (way: number): number => (way < 0 ? -2 * Math.sqrt(-way) : way);

/** How a sheet that leaves by this edge sees the page: along its way out, and aside of it. */
const AXES = {
  bottom: {
    see: ({ clientX, clientY }: Touch | PointerEvent) => ({ at: clientY, aside: clientX }),
    isTooLong: (element: HTMLElement) =>
      element.scrollHeight > element.clientHeight && SCROLLS.test(getComputedStyle(element).overflowY),
    scrolled: (element: HTMLElement) => element.scrollTop,
  },
  end: {
    see: ({ clientX, clientY }: Touch | PointerEvent) => ({ at: isRTL ? -clientX : clientX, aside: clientY }),
    isTooLong: (element: HTMLElement) =>
      element.scrollWidth > element.clientWidth && SCROLLS.test(getComputedStyle(element).overflowX),
    scrolled: (element: HTMLElement) => Math.abs(element.scrollLeft),
  },
};
const SCROLLS = /auto|scroll/;

/**
 * Lets a finger pull a sheet, or a mouse its handle: in the content a mouse selects text, and its wheel scrolls. What
 * scrolls in the sheet goes first on the way out, the sheet goes first on the way back.
 */
export function usePull(sheet: RefObject<HTMLElement | null>, handle: RefObject<HTMLElement | null>, now: PullOptions) {
  const [pull, setPull] = useState(AT_REST);
  const { towards = 'bottom' } = now;
  const latest = useRef(now);
  useEffect(() => {
    latest.current = now;
  });

  useEffect(() => {
    const element = sheet.current;
    if (!element) return;
    /** The last that was seen of the finger or the mouse. */
    let last: { at: number; aside: number; time: number; speed: number } | undefined;
    let scroller: HTMLElement | undefined;
    /** Where the sheet was taken hold of. */
    let start: number | undefined;

    const axis = AXES[towards];
    const see = (point: Touch | PointerEvent, time: number) => {
      const passed = last ? time - last.time : 0;
      const { at, aside } = axis.see(point);
      last = { at, aside, time, speed: last && passed > 0 ? (at - last.at) / passed : 0 };
    };
    const follow = () => {
      const { rest } = latest.current;
      if (last && start !== undefined) setPull({ way: resist(last.at - start + rest) - rest, isHeld: true });
    };
    /** What scrolls between a touched element and the sheet. */
    const scrollerAt = (target: EventTarget | null): HTMLElement | undefined => {
      for (let inner = target as HTMLElement | null; inner && inner !== element; inner = inner.parentElement) {
        if (axis.isTooLong(inner)) return inner;
      }
    };
    const letGo = ({ timeStamp }: Event) => {
      if (start !== undefined && last) {
        const { rest, onLetGo } = latest.current;
        setPull((held) => ({ ...held, isHeld: false }));
        onLetGo(last.at - start + rest, timeStamp - last.time < STILL_AFTER_MS ? last.speed : 0);
      }
      last = undefined;
      start = undefined;
    };
    const isOnHandle = ({ target }: Event) => handle.current?.contains(target as Node) === true;

    const gesture = new AbortController();
    const listen = <Type extends keyof HTMLElementEventMap>(
      types: readonly Type[],
      act: (event: HTMLElementEventMap[Type]) => void,
    ) => {
      for (const type of types) {
        element.addEventListener(type, act, { signal: gesture.signal, passive: type !== 'touchmove' });
      }
    };
    listen(['touchstart'], (event) => {
      const { pulledBy } = latest.current;
      const [finger, another] = event.touches;
      if (another) return letGo(event);
      if (!finger || pulledBy === 'nothing' || (pulledBy === 'handle' && !isOnHandle(event))) return;
      scroller = scrollerAt(event.target);
      see(finger, event.timeStamp);
    });
    listen(['touchmove'], (event) => {
      const finger = event.touches[0];
      // A list that is pulled to refresh it has taken the move.
      if (!last || !finger || event.defaultPrevented) return;
      const { at, aside } = axis.see(finger);
      if (start === undefined) {
        // A row of cards is pushed sideways.
        if (Math.abs(aside - last.aside) > Math.abs(at - last.at)) return void (last = undefined);
        const isForSheet = !scroller || (at > last.at ? axis.scrolled(scroller) <= 0 : latest.current.rest > 0);
        if (isForSheet && at !== last.at) start = last.at;
      }
      see(finger, event.timeStamp);
      if (start === undefined) return;
      if (event.cancelable) event.preventDefault();
      follow();
    });
    listen(['touchend', 'touchcancel'], letGo);

    const isMouse = ({ pointerType }: PointerEvent) => pointerType === 'mouse';
    listen(['pointerdown'], (event) => {
      if (!isMouse(event) || event.button !== 0 || latest.current.pulledBy === 'nothing' || !isOnHandle(event)) return;
      element.setPointerCapture(event.pointerId);
      start = axis.see(event).at;
      see(event, event.timeStamp);
    });
    listen(['pointermove'], (event) => {
      if (!isMouse(event) || start === undefined) return;
      see(event, event.timeStamp);
      follow();
    });
    listen(['pointerup', 'pointercancel'], (event) => isMouse(event) && letGo(event));
    return () => gesture.abort();
  }, [sheet, handle, towards]);

  return { ...pull, reset: () => setPull(AT_REST) };
}
