import { NUM_OF_COLS } from '@/ui/layout/deviceLayout';
import { GridRow } from '@/ui/list/GridRow';

import { LoadingCell } from './LoadingCell';

const ROWS = [0, 1, 2, 3];
const SIDE = Array.from({ length: NUM_OF_COLS }, (_, place) => place + 1);

/** The topics of a day while they are on their way. */
export const LoadingCells = () =>
  ROWS.map((row) => (
    <GridRow key={row} items={SIDE} columns={NUM_OF_COLS}>
      {() => <LoadingCell />}
    </GridRow>
  ));
