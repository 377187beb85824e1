import { memo, useState } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import Animated, { Easing, FadeIn, LinearTransition } from 'react-native-reanimated';
import Svg, { Line, Path, Text } from 'react-native-svg';
import { MOTION_DURATION } from '@/components/ui/motion';
import { useThemeContext, withAlpha } from '@/components/ui/theme';
import { createSmoothPath } from '@/domain/focus/insights/createSmoothPath';

export const CHART_HEIGHT = 180;
const WIDTH_AT_FIRST = 320;
const MARGIN = { top: 20, right: 10, bottom: 30, left: 30 };
const BAND = { top: MARGIN.top, bottom: CHART_HEIGHT - MARGIN.bottom };
const PLOT_HEIGHT = BAND.bottom - BAND.top;
const NAMES_AT = CHART_HEIGHT - 8;
const LEAST_BAR = 2;

interface ChartLine {
  /** One for each bar, in the same unit. */
  values: readonly number[];
  color: string;
  /** A paler line of dashes, for what is only there to compare. */
  isDashed?: boolean;
}

interface Props {
  /** For those who hear the screen. */
  label: string;
  bars: readonly number[];
  color: string;
  /** How wide a bar is in its slot. */
  barWidth: (slot: number) => number;
  lines: readonly ChartLine[];
  /** From 0 to the top of the chart. */
  ticks: readonly number[];
  tickUnit?: string;
  hasGrid?: boolean;
  /** Below each bar; a dot where there is none. */
  names: readonly (string | null)[];
  /** Below the right end. */
  endName?: string;
  /** The bars move to what they show next. */
  isGliding?: boolean;
}

const GLIDE = LinearTransition.duration(MOTION_DURATION.enter).easing(Easing.inOut(Easing.ease));
const APPEAR = FadeIn.duration(MOTION_DURATION.enter);

/** Bars with curves over them. */
export function BarChart(props: Props) {
  const { bars, color, barWidth, lines, ticks, tickUnit = '', names } = props;
  const { colors } = useThemeContext();
  const [width, setWidth] = useState(WIDTH_AT_FIRST);
  const slot = (width - MARGIN.left - MARGIN.right) / bars.length;
  const top = ticks.at(-1) || 1;
  const middleOf = (place: number) => middleIn(slot, place);
  const heightOf = (value: number) => (value / top) * PLOT_HEIGHT;
  const bar = barWidth(slot);
  const Bar = props.isGliding ? GlidingView : View;
  const paler = colors.textSecondary;
  // The last one would stand in the words at the end.
  const dots = names
    .map((name, place) => {
      const isDot = name === null && !(props.endName && place === names.length - 1);
      return isDot ? `M${middleOf(place)} ${CHART_HEIGHT - 11}h0.01` : '';
    })
    .join('');
  return (
    <View
      role="img"
      aria-label={props.label}
      style={{ height: CHART_HEIGHT }}
      onLayout={({ nativeEvent }) => setWidth(Math.round(nativeEvent.layout.width) || WIDTH_AT_FIRST)}
    >
      {bars.map((value, place) => {
        const height = Math.max(heightOf(value), LEAST_BAR);
        return value > 0 ? (
          <Bar
            // biome-ignore lint/suspicious/noArrayIndexKey: counted from the current time, which is there in any case
            key={bars.length - place}
            style={[
              styles.bar,
              {
                left: middleOf(place) - bar / 2,
                top: BAND.bottom - height,
                width: bar,
                height,
                borderRadius: Math.min(4, bar / 2),
                backgroundColor: withAlpha(color, 0xcc),
              },
            ]}
          />
        ) : null;
      })}
      <Svg width={width} height={CHART_HEIGHT} style={styles.lines}>
        {ticks.map((tick) => (
          <Label
            key={tick}
            x={MARGIN.left - 6}
            y={BAND.bottom - heightOf(tick) + 3}
            anchor="end"
            text={`${tick}${tickUnit}`}
          />
        ))}
        {props.hasGrid
          ? ticks.map((tick) => (
              <Line
                key={tick}
                x1={MARGIN.left}
                x2={width - MARGIN.right}
                y1={BAND.bottom - heightOf(tick)}
                y2={BAND.bottom - heightOf(tick)}
                stroke={withAlpha(colors.text, 0x14)}
              />
            ))
          : null}
        {lines.map((line) => (
          <Curve key={line.color} {...line} slot={slot} top={top} />
        ))}
        {dots ? <Path d={dots} stroke={paler} strokeWidth={3} strokeLinecap="round" opacity={0.4} /> : null}
        {names.map((name, place) =>
          name === null ? null : (
            // biome-ignore lint/suspicious/noArrayIndexKey: a name is known by its place
            <Label key={place} x={middleOf(place)} y={NAMES_AT} text={name} />
          ),
        )}
        {props.endName ? <Label x={width - MARGIN.right} y={NAMES_AT} text={props.endName} /> : null}
      </Svg>
    </View>
  );
}

const middleIn = (slot: number, place: number) => MARGIN.left + (place + 0.5) * slot;

/** The usual hours stay as they are, whichever day is shown. */
const Curve = memo(function Curve({
  values,
  color,
  isDashed,
  slot,
  top,
}: ChartLine & { slot: number; top: number }) {
  const points = values.map((value, place) => ({
    x: middleIn(slot, place),
    y: BAND.bottom - (value / top) * PLOT_HEIGHT,
  }));
  return (
    <Path
      d={createSmoothPath(points, BAND)}
      stroke={color}
      strokeWidth={isDashed ? 1.5 : 2}
      strokeDasharray={isDashed ? [4, 4] : undefined}
      opacity={isDashed ? 0.5 : 1}
      strokeLinecap="round"
      strokeLinejoin="round"
      fill="none"
    />
  );
});

function GlidingView(props: ViewProps) {
  return <Animated.View layout={GLIDE} entering={APPEAR} {...props} />;
}

interface LabelProps {
  x: number;
  y: number;
  anchor?: 'middle' | 'end';
  text: string;
}

const Label = memo(function Label({ x, y, anchor = 'middle', text }: LabelProps) {
  const { colors } = useThemeContext();
  return (
    <Text x={x} y={y} fontFamily="sans-serif" fontSize={10} fill={colors.textSecondary} textAnchor={anchor}>
      {text}
    </Text>
  );
});

const styles = StyleSheet.create({
  bar: { position: 'absolute' },
  // A browser draws what is placed over what is not.
  lines: { position: 'absolute' },
});
