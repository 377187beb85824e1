import { StyleSheet } from 'react-native';
import Svg, { Circle } from 'react-native-svg';
import { useThemeContext } from '@/components/ui/theme';

const LINE = 3;

/** A line around a circle that closes as `progress` goes from 0 to 1. */
export function ProgressRing({ size, progress }: { size: number; progress: number }) {
  const { colors } = useThemeContext();
  const radius = (size - LINE) / 2;
  const length = 2 * Math.PI * radius;
  return (
    <Svg
      role="progressbar"
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={Math.round(progress * 100)}
      width={size}
      height={size}
      style={StyleSheet.absoluteFill}
    >
      <Circle
        cx={size / 2}
        cy={size / 2}
        r={radius}
        fill="none"
        stroke={colors.button.primary}
        strokeWidth={LINE}
        strokeLinecap="round"
        strokeDasharray={length}
        strokeDashoffset={length * (1 - progress)}
        transform={`rotate(-90 ${size / 2} ${size / 2})`}
      />
    </Svg>
  );
}
