import { useState } from 'react';
import { View, StyleSheet } from 'react-native';

import { UserAudienceType } from '@/core/model/enums';
import { useAudiences } from '@/core/queries/useAudiences';
import { useTask } from '@/core/useTask';
import { TrackingEvents, TrackingService } from '@/shell/tracking';
import { Image } from '@/ui';
import { SPACE } from '@/ui/layout/space';

import { ChoiceList } from './ChoiceList';
import { ChoiceRow } from './ChoiceRow';
import { ProfileStepPage } from './ProfileStepPage';
import { reload, save, tell } from './saveProfile';

const EVENTS: Partial<Record<number, string>> = {
  [UserAudienceType.PARENT]: TrackingEvents.Signup_Parent,
  [UserAudienceType.WORKER]: TrackingEvents.Signup_worker,
};

/** Asks what the learner does in life. */
export function AudienceView() {
  const [chosen, setChosen] = useState<number>();
  const query = useAudiences();
  const { isBusy, run } = useTask(async (audience_type: number) => {
    await save({ audience_type });
    void TrackingService.marketing(EVENTS[audience_type] ?? TrackingEvents.Signup_other);
    await reload();
  }, tell);

  return (
    <ProfileStepPage
      title="Tôi là..."
      isComplete={chosen !== undefined}
      isBusy={isBusy}
      onContinue={() => void (chosen !== undefined && run(chosen))}
    >
      <View role="radiogroup" aria-label="Tôi là..." style={styles.list}>
        <ChoiceList query={query}>
          {({ id, name, group_icon }) => (
            <ChoiceRow
              picture={<Image source={{ uri: group_icon }} style={styles.picture} />}
              label={name}
              isChosen={id === chosen}
              onPress={() => setChosen(id)}
            />
          )}
        </ChoiceList>
      </View>
    </ProfileStepPage>
  );
}

const styles = StyleSheet.create({
  list: { gap: SPACE.cards },
  picture: { width: 40, height: 40 },
});
