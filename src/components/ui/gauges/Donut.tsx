import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import Svg, { Circle } from 'react-native-svg';
import { pressPlace } from '@/platform/pressPlace';
import { donutHit } from './donutHit';

interface Props {
  /** In the order of the legend. */
  values: readonly number[];
  /** One for each value. */
  colors: readonly string[];
  trackColor: string;
  /** Shows only the track. */
  masked?: boolean;
  size?: number;
  thickness?: number;
  selectedIndex?: number | null;
  onSelect?: (index: number | null) => void;
  /** Stands in the hole. */
  children?: ReactNode;
}

/** The chosen part is that much wider. */
const SWELLS_BY = 6;
/** Between the parts. */
const GAP = 3;
/** A finger may miss the ring by so much. */
const NEAR = 6;

/** A ring of the shares that values have, the largest first. Who doesn't touch it finds the same in the legend. */
export function Donut(props: Props) {
  const {
    values,
    colors,
    trackColor,
    masked,
    size = 168,
    thickness = 20,
    selectedIndex,
    onSelect,
    children,
  } = props;
  const radius = (size - thickness - SWELLS_BY) / 2;
  const around = 2 * Math.PI * radius;
  const parts = masked ? [] : values.filter((value) => value > 0);
  const total = parts.reduce((sum, value) => sum + value, 0);
  const gap = parts.length > 1 ? GAP : 0;
  const chosen = parts[selectedIndex ?? -1] === undefined ? null : selectedIndex;
  const ring = { cx: size / 2, cy: size / 2, r: radius, fill: 'none' };
  let begun = 0;
  const arcs = parts.map((value, place) => {
    const length = (value / total) * around;
    const arc = { place, start: begun, drawn: Math.max(length - gap, 0.5) };
    begun += length;
    return arc;
  });
  const select = ({ x, y }: { x: number; y: number }) => {
    const band = thickness + SWELLS_BY + 2 * NEAR;
    const hit = donutHit(parts, { x: x - size / 2, y: y - size / 2, radius, band });
    onSelect?.(hit === chosen ? null : hit);
  };
  return (
    <View style={{ width: size, height: size }}>
      <Svg width={size} height={size}>
        <Circle {...ring} stroke={trackColor} strokeWidth={thickness} />
        {arcs.map(({ place, start, drawn }) => (
          <Circle
            key={place}
            {...ring}
            stroke={colors[place]}
            strokeWidth={place === chosen ? thickness + SWELLS_BY : thickness}
            strokeDasharray={[drawn, around - drawn]}
            strokeDashoffset={-start}
            opacity={chosen === null || place === chosen ? 1 : 0.3}
            // A quarter back, to begin at the top: as a text, the phone would have to parse it.
            transform={[0, -1, 1, 0, 0, size]}
          />
        ))}
      </Svg>
      <View style={[StyleSheet.absoluteFill, styles.hole]}>{children}</View>
      {onSelect && parts.length > 0 ? (
        <Pressable
          aria-hidden
          tabIndex={-1}
          onPress={(event) => select(pressPlace(event))}
          style={StyleSheet.absoluteFill}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  hole: { alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
});
