import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Image } from '@/components/ui/image';
import { lighten, PILL_COLORS, type PillAppearance } from '@/domain/health/pills';

interface Props {
  appearance: PillAppearance;
  /** 1 is the size in the week's pillbox. */
  size?: number;
}

/** One pill in its shape and colours, or as the user has photographed it. */
export const PillGlyph = memo(function PillGlyph({ appearance, size = 1 }: Props) {
  const { form = 'tablet', colors, cutoutUrl } = appearance;
  if (cutoutUrl) {
    const side = 22 * size;
    return <Image alt="" source={cutoutUrl} contentFit="contain" style={{ width: side, height: side }} />;
  }
  const { width, height, light } = SHAPES[form] ?? SHAPES.tablet;
  const base = colors?.[0] || PILL_COLORS[0];
  const second = colors?.[1] || (form === 'capsule' ? lighten(base) : base);
  const hasHalves = form === 'capsule' || form === 'oblong';
  const box = {
    width: width * size,
    height: height * size,
    borderRadius: (Math.min(width, height) * size) / 2,
  };
  return (
    <View style={[styles.pill, box, { backgroundColor: base }]}>
      <View style={[styles.clip, { borderRadius: box.borderRadius }]}>
        {hasHalves ? <View style={[styles.half, HALVES[form], { backgroundColor: second }]} /> : null}
        <View
          style={[
            styles.light,
            {
              width: light.width * box.width,
              height: light.height * box.height,
              backgroundColor: `rgba(255, 255, 255, ${light.opacity})`,
            },
          ]}
        />
      </View>
    </View>
  );
});

const LIGHT = { width: 0.4, height: 0.34, opacity: 0.55 };
const SHAPES = {
  capsule: { width: 12, height: 26, light: LIGHT },
  oblong: { width: 26, height: 12, light: LIGHT },
  softgel: { width: 17, height: 11, light: { width: 0.52, height: 0.42, opacity: 0.7 } },
  tablet: { width: 13, height: 13, light: LIGHT },
};

const styles = StyleSheet.create({
  // In parts, as a week has dozens of pills, and a phone reads a text for each of them.
  pill: { boxShadow: [{ offsetX: 0, offsetY: 1, blurRadius: 1.5, color: '#00000038' }] },
  clip: {
    ...StyleSheet.absoluteFill,
    overflow: 'hidden',
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: 'rgba(0, 0, 0, 0.1)',
  },
  half: { position: 'absolute', right: 0, bottom: 0 },
  light: { position: 'absolute', top: 1.5, left: 2, borderRadius: 4 },
});

const HALVES = StyleSheet.create({
  capsule: { width: '100%', height: '50%' },
  oblong: { width: '50%', height: '100%' },
});
