import { StyleSheet, Text, View } from 'react-native';
import Svg, { Circle } from 'react-native-svg';
import { DOODLE_COLORS, DOODLE_INK } from '@/components/ui/doodles';
import { withAlpha } from '@/components/ui/theme';

interface Props {
  percent: number;
  size?: number;
  dark: boolean;
}

/** A share as a ring that closes clockwise from the top. */
export function DoodleProgressRing({ percent, size = 56, dark }: Props) {
  const share = Math.min(100, Math.max(0, percent));
  const ink = dark ? DOODLE_INK.dark : DOODLE_INK.light;
  const strokeWidth = Math.round(0.15 * size);
  const center = size / 2;
  const radius = center - strokeWidth / 2;
  const length = 2 * Math.PI * radius;
  const circle = { cx: center, cy: center, r: radius, fill: 'none', strokeWidth };
  const fontSize = Math.round((share === 100 ? 0.22 : 0.26) * size);
  return (
    <View style={[styles.box, { width: size, height: size }]}>
      <Svg width={size} height={size} style={StyleSheet.absoluteFill}>
        <Circle {...circle} stroke={withAlpha(ink, 0x14)} />
        {share > 0 ? (
          <Circle
            {...circle}
            stroke={DOODLE_COLORS.sage}
            strokeLinecap="round"
            strokeDasharray={[(share / 100) * length, length]}
            transform={`rotate(-90 ${center} ${center})`}
          />
        ) : null}
      </Svg>
      <Text allowFontScaling={false} style={[styles.text, { fontSize, color: ink }]}>{`${share}%`}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center' },
  text: { fontWeight: '800', fontVariant: ['tabular-nums'] },
});
