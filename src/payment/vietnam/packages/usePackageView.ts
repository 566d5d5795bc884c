import { useLayoutEffect, useState } from 'react';

import type { Id } from '@/core/model/Id';

import { newOfferIn, offerIn, type PackageView } from './packageChoice';
import { usePaymentContext } from './usePaymentContext';

/** The group that the learner looks at. It comes with an offer; `linkedId` names the one that they came for. */
export function usePackageView(linkedId?: Id) {
  const { allPackages, selectedPackage, setPackage } = usePaymentContext();
  const [view, setView] = useState<PackageView>({ isNativeChosen: false, groupIndex: 0, wantedId: linkedId });

  // What is on sale has come, or has changed: a choice holds.
  useLayoutEffect(() => {
    const found = offerIn(allPackages, view);
    if (found && !selectedPackage) setPackage(found);
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [allPackages]);

  const show = (next: PackageView) => {
    setView(next);
    const found = newOfferIn(allPackages, view, next);
    if (found) setPackage(found);
  };
  return {
    view,
    pickTeachers: (isNativeChosen: boolean) =>
      show({ ...view, isNativeChosen, wantedId: isNativeChosen ? undefined : linkedId }),
    // The second group always comes with its own offer, whatever a link has named.
    pickGroup: (groupIndex: number) => show({ ...view, groupIndex, wantedId: groupIndex === 1 ? undefined : linkedId }),
  };
}
