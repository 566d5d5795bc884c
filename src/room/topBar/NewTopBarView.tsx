import { RoomTopBarView } from './RoomTopBarView';

interface NewTopBarViewProps {
  onSupport: () => void;
  onIssue: () => void;
}

/** Under construction: the top of the room in a wide window. */
export const NewTopBarView = ({ onSupport, onIssue }: NewTopBarViewProps) => (
  <RoomTopBarView showTitle support={onSupport} report={onIssue} />
);
