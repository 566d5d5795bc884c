import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { BottomSheet, type BottomSheetRef, CloseButton } from '@/ui';

import { HashtagTopics, type OpenHashtag } from './HashtagTopics';

export interface TopicStoreDetailRef {
  open: (hashtag: OpenHashtag) => void;
  close: () => void;
}

/** The topics of one hashtag, above the topic store. */
export function ModalTopicStoreDetail({ ref }: { ref: Ref<TopicStoreDetailRef> }) {
  const { top } = useSafeAreaInsets();
  const sheet = useRef<BottomSheetRef>(null);
  const [hashtag, setHashtag] = useState<OpenHashtag>();
  const close = () => sheet.current?.dismiss();
  useImperativeHandle(
    ref,
    () => ({
      open(opened) {
        setHashtag(opened);
        sheet.current?.present();
      },
      close,
    }),
    [],
  );
  return (
    <BottomSheet
      ref={sheet}
      height={1}
      hasHandle={false}
      pulledBy="nothing"
      keepsContent
      label={hashtag && `#${hashtag.code}`}
    >
      <CloseButton hasDisc onPress={close} style={[styles.close, { top: top + 10 }]} />
      {hashtag && <HashtagTopics hashtag={hashtag} />}
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  close: { position: 'absolute', start: 12, zIndex: 1 },
});
