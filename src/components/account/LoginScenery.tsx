import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { DoodleIcon, type DoodleName } from '@/components/ui/doodles';
import { useDeviceScheme } from './loginColors';

/** Lower windows need the room for the form. */
const LEAST_WINDOW = 720;
const HEIGHT = 168;

/** A quiet garden at the foot of the sign-in: by day when the device is light, by night when it is dark. */
export function LoginScenery() {
  const scheme = useDeviceScheme();
  const isDark = scheme === 'dark';
  if (useWindowDimensions().height < LEAST_WINDOW) return null;
  return (
    <View aria-hidden style={styles.scene}>
      <Plant name={isDark ? 'moon' : 'sun'} size={64} left="13%" bottom={92} isDark={isDark} />
      <Svg width="100%" height={HEIGHT} viewBox="0 0 390 168" preserveAspectRatio="none">
        <Path d="M0 96C70 62 138 66 206 88s128 16 184-14v98H0z" fill={HILLS[scheme].far} />
        <Path d="M0 126c58-18 118-22 190-8s138 14 200-10v60H0z" fill={HILLS[scheme].near} />
      </Svg>
      <Plant name="sprout" size={40} left="9%" bottom={42} isDark={isDark} />
      <Plant name="plantpot" size={60} left="66%" bottom={40} isDark={isDark} />
      <Plant name="cup" size={36} left="83%" bottom={40} isDark={isDark} />
    </View>
  );
}

interface PlantProps {
  name: DoodleName;
  size: number;
  left: `${number}%`;
  bottom: number;
  isDark: boolean;
}

function Plant({ name, size, left, bottom, isDark }: PlantProps) {
  return (
    <View style={{ position: 'absolute', left, bottom }}>
      <DoodleIcon name={name} size={size} dark={isDark} />
    </View>
  );
}

const HILLS = {
  light: { far: '#FFF1E3', near: '#FFE6CF' },
  dark: { far: '#172033', near: '#1E293D' },
};

const styles = StyleSheet.create({
  scene: { position: 'absolute', left: 0, right: 0, bottom: 0, height: HEIGHT, pointerEvents: 'none' },
});
