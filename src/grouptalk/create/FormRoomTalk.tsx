import { useRef, useState } from 'react';
import { type ScrollViewInstance, StyleSheet, type TextInputInstance, View } from 'react-native';

import { serviceClock } from '@/core/http';
import { $toash } from '@/core/notices';
import { useAppSelector } from '@/core/store/store';
import { useTranslation } from '@/i18n';
import { KeyboardScrollView, MainButton, TextField } from '@/ui';
import { SPACE } from '@/ui/layout/space';

import { ModalTopicStore, type TopicStoreRef } from '../topics/ModalTopicStore';
import { FormHeader } from './FormHeader';
import { faultOf, levelOf, requestOf, type RoomForm } from './newRoom';
import { RecommentLevelComponent } from './RecommentLevelComponent';
import type { RoomOpener } from './RoomOpener';
import { RulesRow } from './RulesRow';
import { ScheduleRow } from './ScheduleRow';
import { nextStart } from './startTimes';
import { SwitchRow } from './SwitchRow';
import { TopicSelected } from './TopicSelected';
import { useRecommentLevel } from './useRecommentLevel';
import { useRoomStart } from './useRoomStart';

const LONGEST_TITLE = 150;
const FAULTS = { title: 'roomTalk.errorEnterTopic', password: 'roomTalk.errorEnterPassword' } as const;

interface FormRoomTalkProps {
  /** For a room that starts later. */
  visibleFormSchedule?: boolean;
  opener: RoomOpener;
}

/** What the learner says about a new room. */
export function FormRoomTalk({ visibleFormSchedule = false, opener }: FormRoomTalkProps) {
  const { t } = useTranslation();
  const [form, setForm] = useState<RoomForm>(() => ({
    title: '',
    allowsRaise: true,
    isPrivate: false,
    password: '',
    startAt: visibleFormSchedule ? nextStart(serviceClock.now()) : undefined,
  }));
  const change = (fields: Partial<RoomForm>) => setForm((now) => ({ ...now, ...fields }));
  const [isTitleMissing, setTitleMissing] = useState(false);
  const levels = useRecommentLevel();
  const [picked, setPicked] = useState<number>();
  const level = levelOf(levels, picked);
  const topicId = useAppSelector(({ groupTalk }) => groupTalk.topicSelected?.topic_id);
  const { isBusy, run: start } = useRoomStart(opener);

  const page = useRef<ScrollViewInstance>(null);
  const fields = { title: useRef<TextInputInstance>(null), password: useRef<TextInputInstance>(null) };
  const store = useRef<TopicStoreRef>(null);

  const submit = () => {
    const fault = faultOf(form);
    if (!fault) return void start(requestOf(form, level, topicId));
    if (fault === 'title') setTitleMissing(true);
    $toash.show({ type: 'error', text1: t(FAULTS[fault]) });
    if (fault === 'title') page.current?.scrollTo({ y: 0 });
    else page.current?.scrollToEnd();
    fields[fault].current?.focus();
  };

  return (
    <>
      <KeyboardScrollView ref={page} style={styles.page} contentContainerStyle={styles.fields}>
        <FormHeader isPlanned={visibleFormSchedule} />
        <View style={styles.title}>
          <TextField
            ref={fields.title}
            placeholder="Enter topic name"
            maxLength={LONGEST_TITLE}
            autoCapitalize="sentences"
            value={form.title}
            onChangeText={(title) => {
              change({ title });
              setTitleMissing(false);
            }}
            onBlur={() => setTitleMissing(form.title === '')}
            error={isTitleMissing ? t(FAULTS.title) : undefined}
            // The error comes as the learner presses something below, which must not move then.
            errorLines={1}
          />
        </View>
        <RecommentLevelComponent levels={levels} level={level} setRecommendLevel={setPicked} />
        <TopicSelected onPress={() => store.current?.open(level)} />
        <SwitchRow
          tx="roomTalk.raiseHand"
          hintTx="roomTalk.raiseHandDes"
          isOn={form.allowsRaise}
          onChange={(allowsRaise) => change({ allowsRaise })}
        />
        {form.startAt !== undefined && <ScheduleRow startAt={form.startAt} onPick={(startAt) => change({ startAt })} />}
        <View style={styles.group}>
          <SwitchRow tx="roomTalk.password" isOn={form.isPrivate} onChange={(isPrivate) => change({ isPrivate })} />
          {form.isPrivate && (
            <TextField
              ref={fields.password}
              placeholderTx="roomTalk.placeholderEnterPassword"
              autoComplete="off"
              value={form.password}
              onChangeText={(password) => change({ password })}
              error={form.password === '' ? t(FAULTS.password) : undefined}
            />
          )}
        </View>
        <RulesRow />
      </KeyboardScrollView>
      <MainButton
        tx="roomTalk.startRoom"
        testID="form-btnCreateRoom"
        isLoading={isBusy}
        onPress={submit}
        style={styles.button}
      />
      <ModalTopicStore ref={store} />
    </>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  fields: { gap: 20, padding: SPACE.page },
  /** The space kept for an error is most of the gap already. */
  title: { marginBottom: -12 },
  group: { gap: 8 },
  button: { marginHorizontal: SPACE.page, marginVertical: 12 },
});
