import { StyleSheet } from 'react-native';

import { PersonName, PersonTile } from '@/room';
import { LottieAnimationView } from '@/ui';

interface DemoSpeakerProps {
  user_id: number;
  name: string;
  avatar: string;
  country: string;
}

/** One of those who talk in the recorded room. */
export const DemoSpeaker = ({ user_id: id, name, avatar, country }: DemoSpeakerProps) => (
  <PersonTile
    person={{ id, avatar }}
    shape={1}
    foot={
      <PersonName
        person={{ name, country }}
        voice={<LottieAnimationView type="speak" autoPlay loop speed={0.5} style={styles.voice} />}
      />
    }
  />
);

const styles = StyleSheet.create({
  voice: { width: 18, height: 18 },
});
