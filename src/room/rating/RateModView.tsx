/*
 * Lays out the rating page: a scrolling part with the face, the stars, the reasons and the
 * comment, and below it a foot with the send button. The state lives in `useRating`: its score
 * goes down to the hero and the stars, and every press or typed word goes back to it. The cross
 * and a finished sending leave the page by the same `close`, which pops the router inside a room
 * and hides the popup elsewhere.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { usePopup } from '@/realtime';
import { useAppOrientation } from '@/shell/orientation';
import { $router } from '@/shell/router';
import { CloseButton, I18Text, KeyboardScrollView, MainButton, Motion, TextField } from '@/ui';
import { isTablet } from '@/ui/layout/deviceLayout';
import { SPACE } from '@/ui/layout/space';
import { useIsWide } from '@/ui/layout/useIsWide';
import { useMaxDimensions } from '@/ui/layout/useMaxDimensions';
import { COLOR } from '@/ui/theme';

import { RatingHero } from './RatingHero';
import { ReasonChips } from './ReasonChips';
import { StarRating } from './StarRating';
import { useRating } from './useRating';

interface RateModViewProps {
  roomId: string;
  modId: number;
  modName: string;
  modAvatar: string;
}

/** The learner rates the teacher: at the end of a lesson in its room, or in a popup after leaving it. */
export function RateModView({ roomId, modId }: RateModViewProps) {
  const { hidePopup } = usePopup();
  const { onUnlockRoom } = useAppOrientation();
  const { maxWidth, maxHeight, insets } = useMaxDimensions();
  const isWide = useIsWide();
  // No popup shows in a room.
  const close = () => ($router.isInRoom() ? $router.popToRoot() : hidePopup());
  // Here `close` serves as `onSent`, so the page leaves by itself after sending. If sending fails,
  // it is not called and what the learner entered stays.
  const rating = useRating(roomId, modId, close);
  // The lesson is over: the phone stands as everywhere else.
  useEffect(() => onUnlockRoom(), [onUnlockRoom]);

  // On a wide tablet with a `maxWidth` of 1000 the page is 800 wide; everywhere else it takes the
  // full width.
  const size = { width: isTablet && isWide ? maxWidth * 0.8 : maxWidth, height: maxHeight };
  // The foot stands outside the scroll view, so the button keeps its place however long the
  // reasons and the comment grow. The insets are added to the 12 points of air, which keeps the
  // button and the cross clear of the system's bars.
  return (
    <View style={[styles.page, size]}>
      <KeyboardScrollView>
        <RatingHero score={rating.score} />
        <View style={styles.form}>
          <StarRating label="ratemod.ratemod_title" score={rating.score} onRatingChange={rating.rate} />
          {rating.score > 0 && (
            <Motion isShown style={styles.reasons}>
              <I18Text tx="ratemod.reason" txOptions={{ num: rating.score }} weight="bold" align="center" />
              <ReasonChips reasons={rating.reasons} chosen={rating.chosen} onPress={rating.toggle} />
            </Motion>
          )}
          <TextField
            multiline
            labelTx="ratemod.share_with_us"
            placeholder="Share with us"
            autoCapitalize="sentences"
            autoCorrect
            value={rating.comment}
            onChangeText={rating.setComment}
          />
        </View>
      </KeyboardScrollView>
      <View style={[styles.foot, { paddingBottom: 12 + insets.bottom }]}>
        <MainButton tx="common.actionSend" isLoading={rating.isSending} onPress={rating.send} />
      </View>
      <CloseButton onPress={close} style={[styles.close, { top: 12 + insets.top }]} />
    </View>
  );
}

/**
 * The cross is taken out of the layout and comes last in the page, so it lies over the scrolling
 * content.
 */
const styles = StyleSheet.create({
  page: { flexShrink: 1, backgroundColor: COLOR.white },
  form: { alignItems: 'center', gap: SPACE.blocks, padding: SPACE.dialog, paddingTop: 16 },
  reasons: { alignSelf: 'stretch', gap: 12 },
  foot: { paddingHorizontal: SPACE.dialog, paddingTop: 12 },
  close: { position: 'absolute', start: 12, padding: 8, borderRadius: 20, backgroundColor: COLOR.white },
});
