import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Circle } from 'react-native-svg';
import { useThemeContext } from '@/components/ui/theme';

interface Props {
  /** From 0 to 1; more fills the ring. */
  share: number;
  color: string;
  /** Of the part that is still to come. */
  track?: string;
  size?: number;
  stroke?: number;
  /** Stands in the middle. */
  children?: ReactNode;
}

/** A ring that fills clockwise from the top. */
export function ProgressRing({ share, color, track, size = 46, stroke = 4, children }: Props) {
  const { colors } = useThemeContext();
  const filled = Math.min(1, Math.max(0, share));
  const [middle, radius] = [size / 2, (size - stroke) / 2];
  const round = 2 * Math.PI * radius;
  const ring = { cx: middle, cy: middle, r: radius, strokeWidth: stroke, fill: 'none' };
  return (
    <View style={{ width: size, height: size }}>
      <Svg width={size} height={size} viewBox={`0 0 ${size} ${size}`}>
        <Circle {...ring} stroke={track ?? colors.border} />
        {filled > 0 ? (
          <Circle
            {...ring}
            stroke={color}
            strokeLinecap="round"
            strokeDasharray={[round, round]}
            strokeDashoffset={round * (1 - filled)}
            transform={`rotate(-90 ${middle} ${middle})`}
          />
        ) : null}
      </Svg>
      {children ? <View style={styles.middle}>{children}</View> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  middle: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
