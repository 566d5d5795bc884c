import { StyleSheet, View } from 'react-native';

import { useAppConfiguration } from '@/core/store/accessors';
import { Image, useAutoImage } from '@/ui';
import { paddedColumn } from '@/ui/layout/column';

/** More about the benefits, if the service has a picture of them. */
export function BottomImageView() {
  const { PACKAGE_BENEFITS_IMAGE_URL: address } = useAppConfiguration();
  return address ? <Benefits address={address} /> : null;
}

function Benefits({ address }: { address: string }) {
  const [width, height] = useAutoImage(address);
  return (
    <View style={[paddedColumn, styles.place]}>
      <Image
        source={address}
        resizeMode="contain"
        style={[styles.picture, { aspectRatio: width / Math.max(1, height) || 1 }]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  place: { paddingTop: 16, paddingBottom: 24 },
  picture: { width: '100%', borderRadius: 16 },
});
