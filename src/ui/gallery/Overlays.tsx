import { useRef, useState } from 'react';
import { View } from 'react-native';

import { $alert, $toash } from '@/core/notices';
import { serviceAddress } from '@/platform/serviceAddress';

import { useActionSheet } from '../actionSheet';
import { BrowserScreen } from '../browser';
import { Icon } from '../icons';
import { AModal, type AModalProps } from '../modal';
import { BottomSheet, type BottomSheetRef } from '../sheet';
import { I18Text } from '../text/I18Text';
import { COLOR } from '../theme';
import { TooltipArrow } from '../tooltip/TooltipArrow';
import { Opener } from './Opener';
import { Section } from './Section';

const modals: Record<string, AModalProps> = {
  top: { isShow: true, position: 'top' },
  center: { isShow: true, position: 'center' },
  zoom: { isShow: true, position: 'center', animateStyle: 'zoom' },
  bottom: { isShow: true, position: 'bottom' },
  'by device': { isShow: true },
  'under the keyboard': { isShow: true, position: 'bottom', disableAutoKeyboard: true },
};

const logOut = {
  options: ['Do you want to log out?', 'Cancel', 'Log out'],
  destructiveButtonIndex: 2,
  cancelButtonIndex: 1,
  descriptionIndex: 0,
};

const page = serviceAddress('/pages/about?token=secret').href;
const SCRIPT = "javascript:parent.document.title='opened'";

export function Overlays() {
  const { showActionSheetWithOptions } = useActionSheet();
  const sheet = useRef<BottomSheetRef>(null);
  const browser = useRef<BottomSheetRef>(null);
  const [modal, setModal] = useState<AModalProps>({ isShow: false });
  const [step, setStep] = useState(1);
  const [address, setAddress] = useState(SCRIPT);
  const browse = (url: string) => {
    setAddress(url);
    browser.current?.present();
  };
  const hide = () => setModal({ ...modal, isShow: false });
  const choose = () => showActionSheetWithOptions(logOut, (index) => $toash.show({ text1: `Chosen: ${index}` }));
  return (
    <Section title="useActionSheet, AModal, BottomSheet, BrowserScreen, TooltipArrow">
      <Opener label="Action sheet" onPress={choose} />
      {Object.entries(modals).map(([name, look]) => (
        <Opener key={name} label={`Modal ${name}`} onPress={() => setModal(look)} />
      ))}
      <Opener label="Bottom sheet" onPress={() => sheet.current?.present()} />
      <Opener label="In-app browser" onPress={() => browse(page)} />
      <Opener label="Unsafe address" onPress={() => browse(SCRIPT)} />
      <TooltipArrow
        fromView={<Icon icon="icon_info" size={32} accessibilityLabel="What is this?" />}
        text="It closes with whatever is pressed next."
      />

      <AModal {...modal} contentKey={step} onDismiss={hide} label="Example" containerStyle={{ width: 320 }}>
        <View style={{ gap: 16, padding: 24, alignSelf: 'stretch', backgroundColor: COLOR.white }}>
          <I18Text text={`Step ${step}`} weight="medium" align="center" />
          <Opener label="Next step" onPress={() => setStep(step + 1)} />
          <Opener label="Ask" onPress={() => $alert.show('Is that so?')} />
          <Opener label="Done" onPress={hide} />
        </View>
      </AModal>
      <BottomSheet ref={sheet} label="Example">
        <View style={{ padding: 24 }}>
          <I18Text text="As high as its content." align="center" />
        </View>
      </BottomSheet>
      <BottomSheet ref={browser} height={0.85} pulledBy="handle" label="Browser">
        <BrowserScreen key={address} url={address} />
      </BottomSheet>
    </Section>
  );
}
