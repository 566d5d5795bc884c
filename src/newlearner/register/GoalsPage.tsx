import { StyleSheet } from 'react-native';

import { api } from '@/core/api';
import { expectSuccess } from '@/core/http';
import type { UserTempLevel } from '@/core/model/enums';
import { useCached } from '@/core/queries/useCached';
import { useUserInfo } from '@/core/store/accessors';
import { toggled } from '@/core/toggled';
import { ChoiceList } from '@/signin';
import { ButtonIconText } from '@/ui';

import { chosenGoals } from './answers';
import { QuestionPage } from './QuestionPage';
import { useRegisterInfoPackage } from './useRegisterInfoPackage';
import { useSaveAnswers } from './useSaveAnswers';

const FRESH_FOR_MS = 60_000;

/** The goals that are offered to a learner of this level. Without a level nothing is asked. */
const useFetchPreferenceHashtags = (level?: UserTempLevel) =>
  useCached({
    queryKey: ['Fetch_Preference_Hashtags', level],
    queryFn: () => api.user.fetchPreferenceHashtags(level).then(expectSuccess),
    enabled: Boolean(level),
    staleTime: FRESH_FOR_MS,
  });

/** What the learner wants English for. With it all answers are saved. */
export function GoalsPage({ isInFront }: { isInFront: boolean }) {
  const { path, answers, answer } = useRegisterInfoPackage();
  const query = useFetchPreferenceHashtags(answers.level);
  const saved = useUserInfo()?.preference_hashtags ?? [];
  const goals = chosenGoals(answers.goals, saved, query.data?.data ?? []);
  const { isBusy, run: save } = useSaveAnswers();
  return (
    <QuestionPage
      isInFront={isInFront}
      titleTx="registerInfo.titleStepThree"
      event="User_view_sign_up_Goal"
      canLeave={goals.length > 0}
      isBusy={isBusy}
      onNext={() => void save(path, answers, goals)}
    >
      <ChoiceList query={query}>
        {({ id, code, icon, title, description }) => (
          <ButtonIconText
            iconUrl={icon}
            iconSize={40}
            title={title || code}
            description={description}
            descriptionStyle={path.isGlobal && styles.italic}
            focus={goals.includes(id)}
            onPress={() => answer({ goals: toggled(goals, id) })}
          />
        )}
      </ChoiceList>
    </QuestionPage>
  );
}

const styles = StyleSheet.create({ italic: { fontStyle: 'italic' } });
