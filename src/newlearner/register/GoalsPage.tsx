import { StyleSheet } from 'react-native';

import { useUserInfo } from '@/core/store/accessors';
import { toggled } from '@/core/toggled';
import { ChoiceList } from '@/signin';
import { ButtonIconText } from '@/ui';

import { chosenGoals } from './answers';
import { QuestionPage } from './QuestionPage';
import { useFetchPreferenceHashtags } from './useFetchPreferenceHashtags';
import { useRegisterInfoPackage } from './useRegisterInfoPackage';
import { useSaveAnswers } from './useSaveAnswers';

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
