import {
  cloneElement,
  type CSSProperties,
  startTransition,
  useEffect,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';

import { Guard } from '../guard';
import { PicturesWait } from '../images/PicturesWait';
import { focusOn } from '../overlay/focusOn';
import type { LongListRef, WholeListProps } from './types';

/** So many rows are drawn at once. All others follow while the browser has time, and then no scrolling draws any. */
const STEP = 24;

/** For a few hundred rows of any height: it goes to each of them at once, however far it is. */
export function WholeList<Row>({
  ref,
  data,
  renderItem,
  keyExtractor,
  gap,
  header,
  empty,
  refreshControl,
  onTouch,
  testID,
}: WholeListProps<Row>) {
  const view = useRef<HTMLDivElement>(null);
  const rows = useRef<HTMLDivElement>(null);
  const goal = useRef<Parameters<LongListRef['scrollToIndex']>[0]>(undefined);
  const [drawn, setDrawn] = useState(STEP);
  useEffect(() => {
    if (drawn < data.length) startTransition(() => setDrawn(drawn + STEP));
  }, [data.length, drawn]);

  const move = (top: number, isSmooth = false) =>
    view.current?.scrollTo({ top, behavior: isSmooth ? 'smooth' : 'instant' });
  const isEmpty = data.length === 0;
  useEffect(() => {
    if (!isEmpty) return;
    // What comes next is another list: it begins at its top.
    setDrawn(STEP);
    move(0);
  }, [isEmpty]);
  const go = () => {
    const { index = -1, viewPosition = 0, animated } = goal.current ?? {};
    const target = rows.current?.children[index];
    if (!view.current || !(target instanceof HTMLElement)) return;
    const [frame, row] = [view.current.getBoundingClientRect(), target.getBoundingClientRect()];
    // Of a row that is higher than the view, its beginning shows.
    const above = viewPosition * Math.max(frame.height - row.height, 0);
    move(view.current.scrollTop + row.top - frame.top - above, animated);
    goal.current = undefined;
    // Whoever has not chosen anything yet is still on the page as a whole.
    if (document.activeElement?.contains(view.current)) focusOn(target);
  };
  useImperativeHandle(ref, () => ({
    scrollToOffset: ({ offset, animated }) => move(offset, animated),
    scrollToIndex(to) {
      goal.current = to;
      go();
    },
  }));
  // Whoever asked before the row was there.
  useEffect(go);
  // A button that goes with the news takes the focus along.
  const entered = document.activeElement?.closest<HTMLElement>('[data-row]');
  useEffect(() => {
    if (entered?.isConnected && document.activeElement === document.body) focusOn(entered);
  });

  const touch = () => {
    goal.current = undefined;
    onTouch?.();
  };
  const list = cloneElement(
    refreshControl,
    { style: { flex: 1 } },
    <div
      ref={view}
      data-testid={testID}
      onTouchStart={touch}
      onMouseDown={touch}
      onKeyDown={touch}
      onWheel={touch}
      style={{ ...viewStyle, scrollPaddingBlock: gap }}
    >
      {header}
      {isEmpty && empty}
      <div ref={rows} style={{ ...columnStyle, gap, paddingBottom: gap }}>
        {data.slice(0, drawn).map((item, index) => (
          <div key={keyExtractor(item, index)} data-row style={columnStyle}>
            <Guard of={item}>{renderItem({ item, index })}</Guard>
          </div>
        ))}
      </div>
    </div>,
  );
  return <PicturesWait value>{list}</PicturesWait>;
}

/** As a phone's views have them. */
const columnStyle: CSSProperties = { display: 'flex', flexDirection: 'column' };
const viewStyle: CSSProperties = { ...columnStyle, flex: 1, minHeight: 0, overflowX: 'hidden', overflowY: 'auto' };
