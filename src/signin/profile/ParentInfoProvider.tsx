/** Asks a learner from Vietnam for what is still missing in the profile. */
export function ParentInfoProvider() {
  return null;
}
