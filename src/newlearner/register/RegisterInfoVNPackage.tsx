import { I18Text } from '@/ui';

export default function RegisterInfoVNPackage() {
  return <I18Text text="Under construction" />;
}
