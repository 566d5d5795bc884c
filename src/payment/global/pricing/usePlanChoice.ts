import { useMemo, useState } from 'react';

import type { SubscriptionPackage } from '@/core/model/paymentRecords';
import { useSubscriptionPackages } from '@/core/queries/saleQueries';

import type { TeacherPricing } from './enums';
import { type Choice, chosenOf, plansOf } from './plans';

/** The plans on sale, and the one that the learner is about to buy. */
export function usePlanChoice(wished: SubscriptionPackage | undefined) {
  const packages = useSubscriptionPackages();
  const groups = packages.data?.data;
  const allPackages = useMemo(() => plansOf(groups ?? []), [groups]);
  const [picked, setPicked] = useState<Choice>({});
  const { teacher, plan: selectedPackage } = chosenOf(allPackages, picked, wished);
  return {
    packages,
    allPackages,
    teacher,
    /** Other teachers have plans of their own. */
    setTeacher: (next: TeacherPricing) => next !== teacher && setPicked({ teacher: next }),
    selectedPackage,
    setPackage: (plan: SubscriptionPackage) => setPicked({ teacher, plan }),
  };
}
