import { fromVietnam } from './paths';
import { RegisterPager } from './RegisterPager';

export default function RegisterInfoVNPackage() {
  return <RegisterPager path={fromVietnam} />;
}
