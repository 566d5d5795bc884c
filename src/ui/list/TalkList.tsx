import { type CSSProperties, useEffect, useImperativeHandle, useLayoutEffect, useMemo, useRef, useState } from 'react';

import { Guard } from '../guard';
import { ListEnd } from './ListEnd';
import { FOLLOWS_WITHIN, OLDEST_WITHIN, type TalkListProps } from './types';

/** So many rows are drawn at first, more than any view has room for, and with each step from there. */
const STEP = 30;
/** With more than these, new rows below the visible part wait until the learner comes near: a burst costs nothing. */
const MANY = 90;

/** What is drawn: so many rows, from the newest one on, or from the one that was the newest when the learner left it. */
interface Span {
  from?: string;
  count: number;
}

const AT_NEWEST: Span = { count: STEP };

const middle = ({ top, height }: DOMRect): number => top + height / 2;

/** A conversation: it starts at its newest row, at the lower end, and goes back in time upwards. */
export function TalkList<Row>({ ref, data, renderItem, keyExtractor, header, onOldest, onAway }: TalkListProps<Row>) {
  const list = useRef<HTMLDivElement>(null);
  const talk = useRef<HTMLDivElement>(null);
  /** On the way to the newest row, until it is there or the learner takes over. */
  const isReturning = useRef(false);
  const [{ from, count }, setSpan] = useState(AT_NEWEST);
  const first =
    from === undefined
      ? 0
      : Math.max(
          0,
          data.findIndex((row) => keyExtractor(row) === from),
        );
  const end = Math.min(data.length, first + count);
  const rows = useMemo(() => data.slice(first, end), [data, first, end]);
  const newest = rows[0] && keyExtractor(rows[0]);
  const draw = (start: number, stop: number) => {
    const row = from === undefined ? undefined : data[Math.max(0, start)];
    setSpan({ from: row && keyExtractor(row), count: stop - Math.max(0, start) });
  };

  const boxOf = (index: number) => talk.current?.children[rows.length - 1 - index]?.getBoundingClientRect();
  const glide = () => list.current?.scrollTo({ top: 0, behavior: 'smooth' });
  useImperativeHandle(ref, () => ({
    scrollToNewest() {
      isReturning.current = true;
      if (first > 0) setSpan(AT_NEWEST);
      glide();
    },
    scrollToRow(index) {
      const [row, view] = [boxOf(index - first), list.current?.getBoundingClientRect()];
      if (row && view) list.current?.scrollBy({ top: middle(row) - middle(view), behavior: 'smooth' });
    },
  }));

  /** Asked for it after each new row, the browser would have to lay out the page each time. */
  const isReading = useRef(false);
  const lastNewest = useRef(newest);
  useLayoutEffect(() => {
    const element = list.current;
    const known = lastNewest.current;
    lastNewest.current = newest;
    if (!element || !isReading.current) return;
    // A change of the rows has ended the movement.
    if (isReturning.current) return void glide();
    // Places count from the lower end: what is read there moves up by the height of what has come.
    const [last, before] = [0, rows.findIndex((row) => keyExtractor(row) === known)].map(boxOf);
    if (last && before) element.scrollTop -= last.bottom - before.bottom;
    // Only newer rows move the others.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [newest]);

  useEffect(() => {
    if (first > 0 && end <= MANY) draw(0, end);
  });

  const takeOver = () => void (isReturning.current = false);
  const follow = ({ scrollTop, clientHeight }: HTMLElement) => {
    isReading.current = scrollTop <= -FOLLOWS_WITHIN;
    onAway?.(-scrollTop > clientHeight / 2);
    if (!isReading.current) {
      takeOver();
      setSpan(AT_NEWEST);
    } else if (from === undefined && !isReturning.current) setSpan({ from: newest, count });
  };
  const near = { rows, list: () => list.current ?? undefined, distance: OLDEST_WITHIN };
  return (
    // With the focus it scrolls by keys, too.
    <div
      ref={list}
      role="log"
      tabIndex={0}
      onScroll={({ currentTarget }) => follow(currentTarget)}
      onWheel={takeOver}
      onTouchStart={takeOver}
      onKeyDown={takeOver}
      style={style}
    >
      {first > 0 && <ListEnd {...near} onNear={() => draw(first - STEP, end)} />}
      {/* In the order of time, in which they are read aloud, too. */}
      <div ref={talk} style={talkStyle}>
        {rows
          .map((item, index) => (
            <div key={keyExtractor(item)} style={rowStyle}>
              <Guard of={item}>{renderItem({ item, index: first + index })}</Guard>
            </div>
          ))
          .reverse()}
      </div>
      <ListEnd
        {...near}
        key={header ? 'asked' : 'asks'}
        onNear={() => (end < data.length ? draw(first, end + STEP) : onOldest?.())}
      />
      {header}
    </div>
  );
}

/** What it holds stands, and stays, at the lower end. */
const style: CSSProperties = {
  flex: 1,
  minHeight: 0,
  display: 'flex',
  flexDirection: 'column-reverse',
  overflowY: 'auto',
  overflowAnchor: 'none',
  overscrollBehavior: 'contain',
};

/** The whole width scrolls, but nobody likes to read lines that long. */
const talkStyle: CSSProperties = { flexShrink: 0, width: '100%', maxWidth: 720, alignSelf: 'center' };

/** As a phone's list has them. */
const rowStyle: CSSProperties = { display: 'flex', flexDirection: 'column' };
