import { type CSSProperties, useEffect, useImperativeHandle, useLayoutEffect, useMemo, useRef, useState } from 'react';

import { Guard } from '../guard';
import { ListEnd } from './ListEnd';
import { FOLLOWS_WITHIN, OLDEST_WITHIN, type TalkListProps } from './types';

/** So many rows are drawn at first, and with each step from there. */
const STEP = 20;
/** With more than these, new rows below the visible part wait until the learner comes near: a burst costs nothing. */
const MANY = 100;
/** The browser needs less for the way to the newest row. */
const RETURN = 1000;

const middle = ({ top, height }: DOMRect): number => top + height / 2;

/** A conversation: it starts at its newest row, at the lower end, and goes back in time upwards. */
export function TalkList<Row>({
  ref,
  data,
  renderItem,
  keyExtractor,
  header,
  onOldest,
  onAway,
}: TalkListProps<Row>) {
  const list = useRef<HTMLDivElement>(null);
  const talk = useRef<HTMLDivElement>(null);
  const returnsUntil = useRef(0);
  /** The keys of the newest and the oldest row that are drawn while the learner reads back. */
  const [span, setSpan] = useState<{ newest: string; oldest: string }>();
  const placeOf = (key?: string) => (key === undefined ? -1 : data.findIndex((row) => keyExtractor(row) === key));
  const first = Math.max(0, placeOf(span?.newest));
  const end = Math.min(data.length, Math.max(first + STEP, placeOf(span?.oldest) + 1));
  const rows = useMemo(() => data.slice(first, end), [data, first, end]);
  const draw = (from: number, to: number) => {
    const [newest, oldest] = [data[Math.max(0, from)], data[Math.min(to, data.length) - 1]];
    if (newest && oldest) setSpan({ newest: keyExtractor(newest), oldest: keyExtractor(oldest) });
  };

  const boxOf = (index: number) => talk.current?.children[rows.length - 1 - index]?.getBoundingClientRect();
  const glide = () => list.current?.scrollTo({ top: 0, behavior: 'smooth' });
  useImperativeHandle(ref, () => ({
    scrollToNewest() {
      returnsUntil.current = Date.now() + RETURN;
      if (first > 0) setSpan(undefined);
      glide();
    },
    scrollToRow(index) {
      const [row, view] = [boxOf(index - first), list.current?.getBoundingClientRect()];
      if (row && view) list.current?.scrollBy({ top: middle(row) - middle(view), behavior: 'smooth' });
    },
  }));

  const newest = rows[0] && keyExtractor(rows[0]);
  const lastNewest = useRef(newest);
  useLayoutEffect(() => {
    const element = list.current;
    const known = lastNewest.current;
    lastNewest.current = newest;
    if (!element || element.scrollTop > -FOLLOWS_WITHIN) return;
    // A change of the rows has ended the movement.
    if (Date.now() < returnsUntil.current) return void glide();
    // Places count from the lower end: what is read there moves up by the height of what has come.
    const [last, before] = [0, rows.findIndex((row) => keyExtractor(row) === known)].map(boxOf);
    if (last && before) element.scrollTop -= last.bottom - before.bottom;
    // Only newer rows move the others.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [newest]);

  useEffect(() => {
    if (first > 0 && end <= MANY) draw(0, end);
  });

  const follow = ({ scrollTop, clientHeight }: HTMLElement) => {
    onAway?.(-scrollTop > clientHeight / 2);
    if (scrollTop > -FOLLOWS_WITHIN) setSpan(undefined);
    else if (!span && Date.now() > returnsUntil.current) draw(first, end);
  };
  const near = { rows, list: () => list.current ?? undefined, distance: OLDEST_WITHIN };
  return (
    <div ref={list} role="log" onScroll={({ currentTarget }) => follow(currentTarget)} style={style}>
      {first > 0 && <ListEnd {...near} onNear={() => draw(first - STEP, end)} />}
      {/* In the order of time, in which they are read aloud, too. */}
      <div ref={talk} style={talkStyle}>
        {rows.map((item, index) => (
          <div key={keyExtractor(item)} style={rowStyle}>
            <Guard of={item}>{renderItem({ item, index: first + index })}</Guard>
          </div>
        )).reverse()}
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

const talkStyle: CSSProperties = { flexShrink: 0 };

/** As a phone's list has them. */
const rowStyle: CSSProperties = { display: 'flex', flexDirection: 'column' };
