import { MessageView } from '@/ui';
import { fetchIcons } from '@/ui/icons';

// Without a connection it stands there, too.
fetchIcons('zerirev');

export const NoClasses = () => <MessageView icon="zerirev" tx="profile.historyclass.no_classes_found" />;
