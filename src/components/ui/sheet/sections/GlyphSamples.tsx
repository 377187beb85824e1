/*
 * Shows the same star in the default look and in three named families, then a row of solid glyphs
 * chosen by name.
 */
import { Glyph } from '@/components/ui/glyphs';
import { SolidGlyph } from '@/components/ui/glyphs/SolidGlyph';
import { useThemeContext } from '@/components/ui/theme';
import { SampleGroup, SampleRow } from '../Sample';

/**
 * 'no-such-sign' is there on purpose as a name without a glyph, to show what SolidGlyph does with
 * an unknown one. The names are React keys, so keep them distinct.
 */
const SOLID = ['fire', 'star', 'clock', 'lightbulb', 'trophy', 'bolt', 'no-such-sign', 'credit-card'];

export function GlyphSamples() {
  const { colors } = useThemeContext();
  const look = { size: 24, color: colors.text };
  return (
    <SampleGroup title="Glyphs" from="@/components/ui/glyphs">
      <SampleRow>
        <Glyph {...look} name="star" />
        <Glyph {...look} family="rounded" name="star" />
        <Glyph {...look} family="line" name="star" />
        <Glyph {...look} family="material" name="star" />
      </SampleRow>
      <SampleRow>
        {SOLID.map((name) => (
          <SolidGlyph key={name} {...look} name={name} />
        ))}
      </SampleRow>
    </SampleGroup>
  );
}
