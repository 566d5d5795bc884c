import { Screen } from '@/ui';

/** Empty: the Topics tab leads to no other levels, only its route is kept. */
export default function DailyAllDiffLevelTopic() {
  return <Screen />;
}
