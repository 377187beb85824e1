/*
 * Fills its parent with a blurred picture under a gradient. Without a picture address, only the
 * gradient is drawn, in other colours.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { Image } from '@/components/ui/image';
import { useCompanionFields } from '@/hooks/companion/useCompanionFields';
import { CALL_PALETTE } from './callStyles';

/** The companion's picture, far out of focus. */
export function CallBackground() {
  const { companionAvatarUrl } = useCompanionFields();
  // Later children lie on top, so the gradient has to follow the picture to cover it.
  return (
    <View style={[StyleSheet.absoluteFill, styles.ground]}>
      {companionAvatarUrl ? (
        <Image
          source={companionAvatarUrl}
          blurRadius={60}
          contentFit="cover"
          cachePolicy="disk"
          alt=""
          style={StyleSheet.absoluteFill}
        />
      ) : null}
      <LinearGradient
        colors={companionAvatarUrl ? CALL_PALETTE.photoScrim : CALL_PALETTE.plainGradient}
        style={StyleSheet.absoluteFill}
      />
    </View>
  );
}

/**
 * The plain colour is the lowest layer and is there before the picture has loaded.
 */
const styles = StyleSheet.create({
  ground: { overflow: 'hidden', backgroundColor: CALL_PALETTE.background },
});
