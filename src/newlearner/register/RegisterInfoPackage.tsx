import { I18Text } from '@/ui';

export default function RegisterInfoPackage() {
  return <I18Text text="Under construction" />;
}
