import { MessageView } from '@/ui';

export const NoClasses = () => <MessageView icon="zerirev" tx="profile.historyclass.no_classes_found" />;
