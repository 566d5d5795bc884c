import { StyleSheet, View } from 'react-native';

import type { PublicProfile } from '@/core/model/socialRecords';
import { useContryByCode } from '@/core/store/accessors';
import { Avatar, Chip, Flag, I18Text, Icon, ShimmerPlaceholder } from '@/ui';

import { useLevelName } from './useLevelName';

const PICTURE = 124;
/** Begins where the words will. */
const LINE = { marginHorizontal: 0 };

interface LearnerSummaryProps {
  profile?: Partial<PublicProfile>;
  /** Stands for a country that isn't known. */
  home?: string;
  isLoading: boolean;
  friendCount?: number;
}

/** Somebody's picture, and beside it what one asks first. */
export function LearnerSummary({ profile, home = '', isLoading, friendCount }: LearnerSummaryProps) {
  const levelName = useLevelName(profile?.level);
  const code = profile?.country || home;
  const country = useContryByCode(code);
  return (
    <View style={styles.row}>
      <ShimmerPlaceholder loading={isLoading} shimmerStyle={styles.picture}>
        <Avatar uri={profile?.avatar} size={PICTURE} />
      </ShimmerPlaceholder>
      <View style={styles.texts}>
        <ShimmerPlaceholder loading={isLoading} width="80%" shimmerStyle={LINE}>
          <I18Text text={profile?.name} role="heading" size="lg" weight="bold" />
        </ShimmerPlaceholder>
        <ShimmerPlaceholder loading={isLoading} width="60%" shimmerStyle={LINE}>
          {levelName !== '' && <Chip text={levelName} />}
        </ShimmerPlaceholder>
        <ShimmerPlaceholder loading={isLoading} width={100} shimmerStyle={LINE}>
          {code !== '' && (
            <View style={styles.line}>
              <Flag country={code} size={18} />
              <I18Text text={country?.name} size="xs" style={styles.country} />
            </View>
          )}
        </ShimmerPlaceholder>
        <View
          aria-hidden={friendCount === undefined}
          style={[styles.line, friendCount === undefined && styles.unknown]}
        >
          <Icon icon="usermultiple" size={18} />
          <I18Text size="xs">
            <I18Text tx="profile.friends.friend" size="xs" />
            {': '}
            <I18Text text={friendCount?.toString()} size="xs" weight="bold" />
          </I18Text>
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 16 },
  picture: { width: PICTURE, height: PICTURE, borderRadius: PICTURE / 2, margin: 0 },
  /** Below the picture where the page is zoomed. */
  texts: { flexGrow: 1, flexShrink: 1, flexBasis: 120, gap: 6 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  /** Its room stays: what stands above doesn't move once the number comes. */
  unknown: { opacity: 0 },
  country: { flexShrink: 1 },
});
