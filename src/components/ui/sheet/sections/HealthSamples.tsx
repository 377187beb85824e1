/*
 * Shows the drawings for water, mood and pills in their variants, and opens the two logging modals
 * on demand. A single value decides which modal is visible, so both can never be open at once.
 * Poured water is added up in local state and handed back to the water modal, while a chosen mood
 * just closes its modal and is not kept.
 */
import { useState } from 'react';
import { MoodFace } from '@/components/health/mood/MoodFace';
import { MoodLogModal } from '@/components/health/mood/MoodLogModal';
import { PillGlyph } from '@/components/health/pills/PillGlyph';
import { BatteryGauge } from '@/components/health/water/BatteryGauge';
import { CUP_PRESETS } from '@/components/health/water/cups';
import { GlassSvg } from '@/components/health/water/GlassSvg';
import { WaterLogModal } from '@/components/health/water/WaterLogModal';
import { useThemeContext } from '@/components/ui/theme';
import { PILL_FORMS } from '@/domain/health/medication';
import { MOOD_SCORES } from '@/domain/health/mood';
import { PILL_COLORS } from '@/domain/health/pills';
import { SampleGroup, SampleRow, ShowButton } from '../Sample';

export function HealthSamples() {
  const dark = useThemeContext().currentTheme === 'dark';
  const [shown, setShown] = useState<'water' | 'mood' | null>(null);
  // Starts part of the way to the 2500 target. The update adds to the held value instead of one
  // captured at render, so two quick pours of 250 give 1500 and neither is lost. Closing the modal
  // does not reset it.
  const [intakeMl, setIntakeMl] = useState(1000);
  const close = () => setShown(null);
  // Each pill form gets a row with all colours, and the index varies the rest: even ones are
  // large, and multiples of three get white as a second colour. So index 0 is large with two
  // colours, 1 small with one, 2 large with one and 3 small with two; the pattern repeats after
  // six.
  return (
    <SampleGroup title="Health" from="@/components/health">
      <SampleRow>
        <ShowButton text="Water" onPress={() => setShown('water')} />
        <ShowButton text="Mood" onPress={() => setShown('mood')} />
      </SampleRow>
      <SampleRow>
        {CUP_PRESETS.map(({ key, shape, frac }) => (
          <GlassSvg key={key} width={44} shape={shape} fill={frac} />
        ))}
        {[100, 45, 10, null].map((pct) => (
          <BatteryGauge key={pct} pct={pct} width={32} height={66} />
        ))}
      </SampleRow>
      <SampleRow>
        {[null, ...MOOD_SCORES].map((score) => (
          <MoodFace key={score} score={score} dark={dark} />
        ))}
      </SampleRow>
      {PILL_FORMS.map((form) => (
        <SampleRow key={form}>
          {PILL_COLORS.map((color, index) => (
            <PillGlyph
              key={color}
              size={index % 2 ? 1 : 2.4}
              appearance={{ form, colors: index % 3 ? [color] : [color, '#FFFFFF'] }}
            />
          ))}
        </SampleRow>
      ))}
      <WaterLogModal
        visible={shown === 'water'}
        intakeMl={intakeMl}
        targetMl={2500}
        onPour={({ ml }) => setIntakeMl((held) => held + ml)}
        onClose={close}
      />
      <MoodLogModal visible={shown === 'mood'} onSelect={close} onClose={close} />
    </SampleGroup>
  );
}
