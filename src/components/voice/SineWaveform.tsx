/*
 * Draws each entry of SINE_WAVES as an SVG path and lets them flow by raising a common phase. Each
 * animation frame sets the phase, which renders the component and computes the paths again with
 * the current audioLevel.
 */
import { useEffect, useState } from 'react';
import Svg, { Path } from 'react-native-svg';
import { SINE_WAVES, sinePath } from '@/domain/voice/sineWaves';

interface SineWaveformProps {
  /** 0 to 1. */
  audioLevel?: number;
  color: string;
  width?: number;
  height?: number;
}

const CYCLE_MS = 1800;

/** A voice as three flowing lines. Show it only while somebody speaks: it is drawn anew for every frame. */
export function SineWaveform({ audioLevel = 0, color, width = 180, height = 40 }: SineWaveformProps) {
  const [phase, setPhase] = useState(0);
  useEffect(() => {
    let start: number | undefined;
    const move = (now: number) => {
      // The first frame sets the zero point, so the phase starts at 0 on each mount.
      start ??= now;
      // One full turn takes 1800 ms: after 450 ms the phase is a quarter turn, about 1.57.
      setPhase(((now - start) / CYCLE_MS) * 2 * Math.PI);
      frame = requestAnimationFrame(move);
    };
    // Each call of move stores its follow-up here, so the cleanup cancels the frame that is still
    // pending and not the first one.
    let frame = requestAnimationFrame(move);
    return () => cancelAnimationFrame(frame);
  }, []);
  return (
    <Svg width={width} height={height} aria-hidden>
      {SINE_WAVES.map((wave) => (
        <Path
          key={wave.cycles}
          d={sinePath(wave, { width, height, audioLevel, phase })}
          stroke={color}
          strokeOpacity={wave.opacity}
          strokeWidth={2}
          strokeLinecap="round"
          fill="none"
        />
      ))}
    </Svg>
  );
}
