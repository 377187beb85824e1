/*
 * Shows a fine slider, a coarse one with its own colour and a disabled one, with captions that
 * print the raw values. The disabled one has no handler and a constant value.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { Slider } from '@/components/ui/slider';
import { SCREEN_EDGE } from '@/components/ui/theme';
import { Caption, SampleGroup } from '../Sample';

export function SliderSamples() {
  const [volume, setVolume] = useState(0.35);
  const [place, setPlace] = useState(1);
  // Set by onRelease alone, while place follows onChange. With 3 reported but not yet released,
  // the caption reads: Place 3, released at 1.
  const [released, setReleased] = useState(1);
  return (
    <SampleGroup title="Sliders" from="@/components/ui/slider">
      <View style={{ paddingHorizontal: SCREEN_EDGE }}>
        <Caption text={`Volume ${volume}`} />
        <Slider label="Volume" value={volume} min={0} max={1} step={0.05} onChange={setVolume} />
        <Caption text={`Place ${place}, released at ${released}`} />
        <Slider
          label="Place"
          value={place}
          min={0}
          max={3}
          step={1}
          color="#E07B39"
          onChange={setPlace}
          onRelease={setReleased}
        />
        <Slider label="Disabled" value={50} min={0} max={100} disabled />
      </View>
    </SampleGroup>
  );
}
