import { MessageView } from '@/ui';

/** What the learner has kept of lessons' chats, and notes of their own. */
export const ListNoteSaved = () => <MessageView icon="tavofighting" text="Under construction." />;
