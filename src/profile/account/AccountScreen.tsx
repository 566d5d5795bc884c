import { useRef } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';

import { useAudiences } from '@/core/queries/useAudiences';
import { useTranslation } from '@/i18n';
import {
  AvoidKeyboardView,
  type BottomSheetRef,
  DatePicker,
  I18Text,
  Icon,
  Image,
  MainButton,
  Screen,
  TextField,
} from '@/ui';
import { column, paddedColumn } from '@/ui/layout/column';
import { SPACE } from '@/ui/layout/space';
import { COLOR, INK } from '@/ui/theme';

import { AudienceModal } from './AudienceModal';
import { AvatarField } from './AvatarField';
import { ChoiceField } from './ChoiceField';
import { GenderField } from './GenderField';
import { useAccountForm } from './useAccountForm';

const lock = <Icon icon="lock" size={18} color={INK.gray} />;

/** What the learner tells about themselves. */
export default function AccountScreen() {
  const { t } = useTranslation();
  const { record, form, change, picture, isSaving, save } = useAccountForm();
  const calendar = useRef<BottomSheetRef>(null);
  const audienceSheet = useRef<BottomSheetRef>(null);
  const audiences = useAudiences();
  const audience = audiences.data?.data?.find(({ id }) => id === form.audience_type);
  const open = (sheet: typeof calendar) => () => {
    Keyboard.dismiss();
    sheet.current?.present();
  };

  return (
    <Screen safeAreaEdges={['bottom']}>
      <AvoidKeyboardView flex={1} ignoreSafeArea>
        <View style={styles.form}>
          <AvatarField uri={picture.picked ?? form.avatar} percent={picture.percent} onPress={picture.choose} />
          <View style={styles.part}>
            <I18Text text="Bio" role="heading" weight="bold" size="md" />
            <TextField
              placeholderTx="profile.bio"
              multiline
              autoCapitalize="sentences"
              value={form.bio ?? ''}
              onChangeText={(bio) => change({ bio })}
            />
          </View>
          <View style={styles.fields}>
            <I18Text
              tx="profile.profile_infomation.profile_info"
              role="heading"
              weight="bold"
              size="md"
              style={styles.heading}
            />
            <View style={styles.field}>
              <TextField
                labelTx="profile.profile_infomation.profile_username"
                autoCapitalize="words"
                autoComplete="name"
                value={form.full_name ?? ''}
                onChangeText={(full_name) => change({ full_name })}
              />
            </View>
            <View style={styles.field}>
              <TextField
                labelTx="profile.profile_infomation.profile_englishName"
                autoCapitalize="words"
                value={form.name ?? ''}
                onChangeText={(name) => change({ name })}
              />
            </View>
            <View style={styles.field}>
              <TextField
                labelTx="profile.profile_infomation.profile_phone_number"
                editable={false}
                value={record?.phone ?? ''}
                right={lock}
              />
            </View>
            <View style={styles.field}>
              <TextField
                labelTx="profile.profile_infomation.profile_email"
                inputMode="email"
                autoComplete="email"
                editable={!record?.email}
                value={form.email ?? ''}
                onChangeText={(email) => change({ email })}
                right={record?.email ? lock : undefined}
              />
            </View>
            <View style={styles.field}>
              <ChoiceField
                labelTx="profile.profile_infomation.profile_birthday"
                value={form.birthday}
                icon="calendar"
                onPress={open(calendar)}
              />
            </View>
            <View style={styles.field}>
              <GenderField value={form.gender} onPick={(gender) => change({ gender })} />
            </View>
            <View style={styles.field}>
              <ChoiceField
                labelTx="profile.profile_infomation.audience_select"
                value={audience?.name}
                left={audience && <Image source={audience.group_icon} style={styles.audience} />}
                icon="chevrondown"
                onPress={open(audienceSheet)}
              />
            </View>
          </View>
        </View>
      </AvoidKeyboardView>
      <View style={styles.foot}>
        <MainButton tx="profile.action_update" look="blue" isLoading={isSaving} onPress={save} style={styles.button} />
      </View>
      <DatePicker
        ref={calendar}
        label={t('profile.profile_infomation.profile_birthday')}
        value={form.birthday}
        onPick={(birthday) => change({ birthday })}
      />
      <AudienceModal
        ref={audienceSheet}
        query={audiences}
        selectedID={form.audience_type}
        onSelected={(audience_type) => change({ audience_type })}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  form: { ...paddedColumn, gap: 20, paddingVertical: 16 },
  part: { gap: 10 },
  fields: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 16, rowGap: 14 },
  /** In a line of its own. */
  heading: { width: '100%' },
  /** Two of them stand side by side where there is room. */
  field: { flexGrow: 1, flexShrink: 1, flexBasis: 300 },
  audience: { width: 36, height: 36 },
  foot: { paddingHorizontal: SPACE.page, paddingVertical: 12, borderTopWidth: 1, borderTopColor: COLOR.gray[150] },
  button: column,
});
