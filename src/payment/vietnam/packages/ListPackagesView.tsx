import { StyleSheet, View } from 'react-native';

import { useTranslation } from '@/i18n';
import { useParams } from '@/shell/router';
import { FailureView, ShimmerPlaceholder, useFocusKept } from '@/ui';
import { paddedColumn } from '@/ui/layout/column';
import { SPACE } from '@/ui/layout/space';

import { packagesIn } from '../../sale/groups';
import { StepTitle } from '../../sale/StepTitle';
import { GroupTabs } from './GroupTabs';
import { groupIn, groupsIn } from './packageChoice';
import { PackageItemView } from './PackageItemView';
import { TeacherKinds } from './TeacherKinds';
import { usePackageView } from './usePackageView';
import { usePaymentContext } from './usePaymentContext';

/** The two steps to a package: with whom, and how much. */
export function ListPackagesView() {
  useFocusKept();
  const { t } = useTranslation();
  const { allPackages, selectedPackage, setPackage, isLoading, error, retry } = usePaymentContext();
  const { view, pickTeachers, pickGroup } = usePackageView(useParams('Payment').selectedPackageId);
  const packages = packagesIn(groupIn(allPackages, view));
  return (
    <View style={[paddedColumn, styles.steps]}>
      <StepTitle step={1} tx="mod.selectMod" />
      <TeacherKinds view={view} onPick={pickTeachers} />
      <StepTitle step={2} tx="profile.setting.choose_package" />
      <GroupTabs groups={groupsIn(allPackages, view)} index={view.groupIndex} onPick={pickGroup} />
      {packages.length > 0 && (
        <View role="radiogroup" aria-label={t('profile.setting.choose_package')} style={styles.packages}>
          {packages.map((item) => (
            <PackageItemView
              key={item.id}
              item={item}
              isSelected={item.id === selectedPackage?.id}
              onPress={() => setPackage(item)}
            />
          ))}
        </View>
      )}
      {isLoading && [0, 1, 2].map((card) => <ShimmerPlaceholder key={card} loading shimmerStyle={styles.coming} />)}
      {error !== undefined && <FailureView isQuiet error={error} onRetry={retry} />}
    </View>
  );
}

const styles = StyleSheet.create({
  steps: { gap: 12, paddingTop: 12, paddingBottom: 24 },
  packages: { gap: SPACE.cards },
  coming: { height: 96, margin: 0, borderRadius: 16 },
});
