import { useState } from 'react';
import { ScrollView, View } from 'react-native';

import { Input } from '../field/Input';
import { WritingCard } from '../field/WritingCard';
import { Icon } from '../icons';
import { Header } from '../screen/Header';
import { ScreenBGView } from '../screen/ScreenBGView';
import { RefreshControl, useScrollEnd } from '../scroll';
import { I18Text } from '../text/I18Text';
import { COLOR } from '../theme';
import { Section } from './Section';

const frame = { width: 320, height: 300, borderRadius: 12, backgroundColor: COLOR.white } as const;

/** Pull it down: it refreshes for two seconds, and says where it came to rest. */
function PulledList() {
  const [isRefreshing, setRefreshing] = useState(false);
  const [rest, setRest] = useState(0);
  const refresh = () => {
    setRefreshing(true);
    setTimeout(() => setRefreshing(false), 2000);
  };
  const scroll = useScrollEnd(({ nativeEvent }) => setRest(Math.round(nativeEvent.contentOffset.y)));
  return (
    <ScrollView
      {...scroll}
      style={frame}
      refreshControl={<RefreshControl refreshing={isRefreshing} onRefresh={refresh} />}
    >
      {Array.from({ length: 20 }, (_, row) => (
        <I18Text key={row} text={row ? `Row ${row}` : `At rest at ${rest}`} style={{ padding: 16 }} />
      ))}
    </ScrollView>
  );
}

function Paper() {
  const [text, setText] = useState('');
  return (
    <WritingCard bin={{ accessibilityLabel: 'Empty the card', onPress: () => setText('') }} style={frame}>
      <Input
        multiline
        placeholder="Room to write"
        value={text}
        onChangeText={setText}
        style={{ flex: 1, padding: 16 }}
      />
    </WritingCard>
  );
}

export const Frames = () => (
  <Section title="Header, ScreenBGView, RefreshControl, useScrollEnd, WritingCard">
    <View style={[frame, { overflow: 'hidden', paddingTop: 12 }]}>
      <ScreenBGView enabledEnteringAnimationTreeRiver />
      <Header
        title="A title too long for its bar is cut at the end"
        renderRight={() => <Icon icon="icon_info" size={24} />}
      />
    </View>
    <PulledList />
    <Paper />
  </Section>
);
