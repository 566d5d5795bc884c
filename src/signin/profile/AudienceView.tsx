import { useState } from 'react';
import { View, StyleSheet } from 'react-native';

import { api } from '@/core/api';
import { expectSuccess } from '@/core/http';
import { useCached } from '@/core/queries/useCached';
import { useTask } from '@/core/useTask';
import { TrackingEvents, TrackingService } from '@/shell/tracking';
import { FailureView, Image, ShimmerPlaceholder } from '@/ui';

import { ChoiceRow } from './ChoiceRow';
import { reload, save } from './saveProfile';
import { StepPage } from './StepPage';

const EVENTS: Record<number, string> = { 10000: TrackingEvents.Signup_Parent, 15000: TrackingEvents.Signup_worker };

const SKELETON = [0, 1, 2, 3, 4, 5];

/** Asks what the learner does in life. */
export function AudienceView() {
  const [chosen, setChosen] = useState<number>();
  const { data: audiences, isError, refetch } = useCached({
    queryKey: ['Audiences'],
    queryFn: async () => expectSuccess(await api.common.userAudiences()).data ?? [],
  });
  const { isBusy, run } = useTask(async (audience_type: number) => {
    await save({ audience_type });
    void TrackingService.marketing(EVENTS[audience_type] ?? TrackingEvents.Signup_other);
    await reload();
  });

  return (
    <StepPage
      title="Tôi là..."
      isComplete={chosen !== undefined}
      isBusy={isBusy}
      onContinue={() => void (chosen !== undefined && run(chosen))}
    >
      {isError && !audiences && <FailureView isQuiet onRetry={() => void refetch()} />}
      {!isError &&
        !audiences &&
        SKELETON.map((row) => <ShimmerPlaceholder key={row} loading shimmerStyle={styles.row} />)}
      <View role="radiogroup" aria-label="Tôi là..." style={styles.list}>
        {audiences?.map(({ id, name, group_icon }) => (
          <ChoiceRow
            key={id}
            picture={<Image source={{ uri: group_icon }} style={styles.picture} />}
            label={name}
            isChosen={id === chosen}
            onPress={() => setChosen(id)}
          />
        ))}
      </View>
    </StepPage>
  );
}

const styles = StyleSheet.create({
  list: { gap: 12 },
  picture: { width: 40, height: 40 },
  row: { height: 60, borderRadius: 14, margin: 0 },
});
