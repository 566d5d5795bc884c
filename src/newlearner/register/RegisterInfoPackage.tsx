import { fromAbroad } from './paths';
import { RegisterPager } from './RegisterPager';

export default function RegisterInfoPackage() {
  return <RegisterPager path={fromAbroad} />;
}
