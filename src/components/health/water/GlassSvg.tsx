import { memo, useId } from 'react';
import Svg, { ClipPath, Defs, G, LinearGradient, Path, Rect, Stop } from 'react-native-svg';
import { useThemeContext } from '@/components/ui/theme';
import {
  GLASS_HEIGHT,
  GLASS_WIDTH,
  type GlassShape,
  SHAPE_TUMBLER,
  SURFACE_COLOR,
  WATER_COLOR,
} from './cups';

interface GlassProps {
  width: number;
  /** Left out, it follows from the width; another one stretches the glass. */
  height?: number;
  /** From 0 to 1. */
  fill: number;
  shape?: GlassShape;
}

/** A glass that holds some water. */
export const GlassSvg = memo(function GlassSvg({ width, height, fill, shape = SHAPE_TUMBLER }: GlassProps) {
  const share = Math.min(1, Math.max(0, fill));
  const surface = shape.bottom - (shape.bottom - shape.top) * share;
  return (
    <GlassBox width={width} height={height}>
      {(id) => (
        <>
          <Inside id={id} shape={shape}>
            <Rect width={GLASS_WIDTH} height={GLASS_HEIGHT} fill={`url(#sheen${id})`} />
            {share > 0 ? (
              <>
                <Rect
                  y={surface}
                  width={GLASS_WIDTH}
                  height={GLASS_HEIGHT - surface}
                  fill={`url(#water${id})`}
                />
                <Rect y={surface} width={GLASS_WIDTH} height={2.5} fill="#FFFFFF" fillOpacity={0.5} />
              </>
            ) : null}
            <Streaks />
          </Inside>
          <Outline shape={shape} />
        </>
      )}
    </GlassBox>
  );
});

interface BoxProps extends Pick<GlassProps, 'width' | 'height'> {
  children: (id: string) => React.ReactNode;
}

/** Several glasses on one screen each have gradients of their own, by the id that they are drawn with. */
export function GlassBox({ width, height, children }: BoxProps) {
  const id = useId().replace(/\W/g, '');
  return (
    <Svg
      width={width}
      height={height ?? Math.round((width * GLASS_HEIGHT) / GLASS_WIDTH)}
      viewBox={`0 0 ${GLASS_WIDTH} ${GLASS_HEIGHT}`}
      preserveAspectRatio={height ? 'none' : 'xMidYMid meet'}
    >
      <Defs>
        <LinearGradient id={`sheen${id}`} x1="0" y1="0" x2="1" y2="0">
          <Stop offset="0" stopColor="#FFFFFF" stopOpacity={0.45} />
          <Stop offset="0.5" stopColor="#FFFFFF" stopOpacity={0.08} />
          <Stop offset="1" stopColor="#FFFFFF" stopOpacity={0.28} />
        </LinearGradient>
        <LinearGradient id={`water${id}`} x1="0" y1="0" x2="0" y2="1">
          <Stop offset="0" stopColor={SURFACE_COLOR} />
          <Stop offset="1" stopColor={WATER_COLOR} />
        </LinearGradient>
      </Defs>
      {children(id)}
    </Svg>
  );
}

/** Cuts what it holds to the glass. */
export function Inside({
  id,
  shape,
  children,
}: {
  id: string;
  shape: GlassShape;
  children: React.ReactNode;
}) {
  return (
    <>
      <Defs>
        <ClipPath id={`glass${id}`}>
          <Path d={shape.path} />
        </ClipPath>
      </Defs>
      <G clipPath={`url(#glass${id})`}>{children}</G>
    </>
  );
}

/** The light on the glass. */
export const Streaks = () =>
  [
    { x: 16, y: 18, width: 4.5, height: 0.52 * GLASS_HEIGHT, fillOpacity: 0.85 },
    { x: 23, y: 18, width: 2, height: 0.4 * GLASS_HEIGHT, fillOpacity: 0.55 },
    { x: GLASS_WIDTH - 13, y: 22, width: 3, height: 0.46 * GLASS_HEIGHT, fillOpacity: 0.35 },
  ].map((streak) => <Rect key={streak.x} {...streak} rx={streak.width / 2} fill="#FFFFFF" />);

export function Outline({ shape, hideCap = false }: { shape: GlassShape; hideCap?: boolean }) {
  const { colors } = useThemeContext();
  const line = {
    stroke: colors.inputBorder,
    strokeWidth: 2.5,
    strokeLinecap: 'round',
    fill: 'none',
  } as const;
  const { path, handle, cap, rim } = shape;
  return (
    <>
      {handle ? <Path d={handle} {...line} /> : null}
      <Path d={path} {...line} strokeLinejoin="round" />
      {cap && !hideCap ? (
        <Rect x={cap.x} y={cap.y} width={cap.w} height={cap.h} rx={2.5} fill={cap.color} />
      ) : null}
      {rim ? (
        <Path d={rim} stroke="#FFFFFF" strokeOpacity={0.9} strokeWidth={2} strokeLinecap="round" />
      ) : null}
    </>
  );
}
