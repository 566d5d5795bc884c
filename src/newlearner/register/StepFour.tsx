import { useUserInfo } from '@/core/store/accessors';
import { I18Text } from '@/ui';

import { Greeting, type GreetingProps } from './Greeting';

/** The greeting from abroad. */
export function StepFour({ onPress }: GreetingProps) {
  const name = useUserInfo()?.name ?? '';
  return (
    <Greeting isGlobal picture="imageTeacher" onPress={onPress}>
      <I18Text
        tx="registerInfo.titleStepFour"
        txOptions={{ value: name }}
        weight="medium"
        size={20}
        align="center"
        style={{ lineHeight: 30 }}
      />
    </Greeting>
  );
}
