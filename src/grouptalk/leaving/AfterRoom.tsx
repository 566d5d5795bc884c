import { ModalKickedUser } from '../members/ModalKickedUser';
import { ModalEndRoom } from './ModalEndRoom';
import { ModalFeedback } from './ModalFeedback';

/** What still shows when the room's own page has gone. */
export default function AfterRoom() {
  return (
    <>
      <ModalEndRoom />
      <ModalKickedUser />
      <ModalFeedback />
    </>
  );
}
