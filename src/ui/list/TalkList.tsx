import { type CSSProperties, useImperativeHandle, useLayoutEffect, useMemo, useRef, useState } from 'react';

import { Guard } from '../guard';
import { ListEnd } from './ListEnd';
import { FOLLOWS_WITHIN, OLDEST_WITHIN, type TalkListProps } from './types';

/** So many rows are drawn at first, and with each step back in time. */
const STEP = 30;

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
  /** The oldest row that is drawn while the learner reads back. */
  const [reach, setReach] = useState<string>();
  const reached = reach === undefined ? 0 : data.findIndex((row) => keyExtractor(row) === reach) + 1;
  const rows = useMemo(() => data.slice(0, Math.max(STEP, reached)), [data, reached]);

  useImperativeHandle(ref, () => ({
    scrollToNewest: () => list.current?.scrollTo({ top: 0, behavior: 'smooth' }),
    scrollToRow: (index) => list.current?.children[index]?.scrollIntoView({ block: 'center', behavior: 'smooth' }),
  }));

  const newest = data[0] && keyExtractor(data[0]);
  const lastNewest = useRef(newest);
  useLayoutEffect(() => {
    const element = list.current;
    const known = lastNewest.current;
    lastNewest.current = newest;
    if (!element || element.scrollTop > -FOLLOWS_WITHIN) return;
    // Places count from the lower end: what is read there moves up by the height of what has come.
    const added = data.findIndex((row) => keyExtractor(row) === known);
    const [first, last] = [element.children[0], element.children[added]];
    if (added > 0 && first && last) {
      element.scrollTop -= first.getBoundingClientRect().bottom - last.getBoundingClientRect().bottom;
    }
    // Only newer rows move the others.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [newest]);

  const goBack = () => {
    const next = data[Math.min(rows.length + STEP, data.length) - 1];
    if (rows.length < data.length && next) setReach(keyExtractor(next));
    else onOldest?.();
  };
  const follow = ({ scrollTop, clientHeight }: HTMLElement) => {
    onAway?.(-scrollTop > clientHeight / 2);
    if (scrollTop > -FOLLOWS_WITHIN) setReach(undefined);
  };
  return (
    <div ref={list} role="log" onScroll={({ currentTarget }) => follow(currentTarget)} style={style}>
      {rows.map((item, index) => (
        <div key={keyExtractor(item)} style={rowStyle}>
          <Guard of={item}>{renderItem({ item, index })}</Guard>
        </div>
      ))}
      <ListEnd rows={rows} list={() => list.current ?? undefined} distance={OLDEST_WITHIN} onNear={goBack} />
      {header}
    </div>
  );
}

const style: CSSProperties = {
  flex: 1,
  minHeight: 0,
  display: 'flex',
  flexDirection: 'column-reverse',
  overflowY: 'auto',
  overflowAnchor: 'none',
  overscrollBehavior: 'contain',
};

/** As a phone's list has them. */
const rowStyle: CSSProperties = { display: 'flex', flexDirection: 'column', flexShrink: 0 };
