import { type ComponentType, useState } from 'react';
import { Keyboard, StyleSheet } from 'react-native';

import { store } from '@/core/store/store';
import { backKey } from '@/platform/backKey';
import { device } from '@/platform/device';
import { useBackStep } from '@/shell/router';
import { Motion, Pager, Screen, TapShield } from '@/ui';
import { COLOR } from '@/ui/theme';

import { StepsBar } from '../StepsBar';
import { knownAnswers, type Progress, turnedTo } from './answers';
import { AudiencePage } from './AudiencePage';
import { GoalsPage } from './GoalsPage';
import { LevelPage } from './LevelPage';
import { NamePage } from './NamePage';
import { fromAbroad, fromVietnam, type Question, type RegisterPath } from './paths';
import { useLeaving } from './useLeaving';
import { type RegisterInfo, RegisterInfoContext } from './useRegisterInfoPackage';

const PAGES: Record<Question, ComponentType<{ isInFront: boolean }>> = {
  name: NamePage,
  audience: AudiencePage,
  level: LevelPage,
  goals: GoalsPage,
};

const begin = (): Progress => ({ step: 0, answers: knownAnswers(store.getState().USER.current, device.region) });

/** The newcomers' questions, one a page. The next page is there once its question has been reached. */
function RegisterPager({ path }: { path: RegisterPath }) {
  const [progress, setProgress] = useState(begin);
  const { step, answers } = progress;
  const last = useLeaving(step);

  const turn = (to: number) => {
    Keyboard.dismiss();
    setProgress((now) => turnedTo(path, now, to));
  };
  useBackStep(() => (step === 0 ? backKey.exitApp() : turn(step - 1)));

  const info: RegisterInfo = {
    path,
    answers,
    answer: (part) => setProgress((now) => ({ ...now, answers: { ...now.answers, ...part } })),
    next: () => turn(step + 1),
  };
  return (
    <RegisterInfoContext value={info}>
      <Motion isShown from="bottom" style={styles.fill}>
        <Screen safeAreaEdges={['top', 'bottom']} backgroundColor={COLOR.background[50]}>
          <StepsBar step={step + 1} total={path.questions.length + 1} />
          <Pager index={step} onTurn={turn} canSwipe={last === step} hasMouse={false}>
            {path.questions.slice(0, last + 1).map((question, place) => {
              const Page = PAGES[question];
              return <Page key={question} isInFront={place === step} />;
            })}
          </Pager>
          <TapShield of={step} isUnderFinger />
        </Screen>
      </Motion>
    </RegisterInfoContext>
  );
}

export const RegisterInfoPackage = () => <RegisterPager path={fromAbroad} />;
export const RegisterInfoVNPackage = () => <RegisterPager path={fromVietnam} />;

const styles = StyleSheet.create({ fill: { flex: 1 } });
