/*
 * Turns one loudness number into the heights of a few bars. Each new audioLevel goes through
 * rowTargets to moveTo, and every WaveBar picks its own height out of the shared levels by its
 * index.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { rowTargets } from '@/domain/voice/waveform';
import { useWave } from './useWave';
import { WaveBar } from './WaveBar';

interface AudioWaveformProps {
  isActive: boolean;
  /** From 0 to 1. */
  audioLevel?: number;
  color?: string;
  barCount?: number;
  barWidth?: number;
  barSpacing?: number;
  minHeight?: number;
  maxHeight?: number;
}

/** A short row of bars that follow a voice; it takes the place of a button's label. */
export function AudioWaveform({
  isActive,
  audioLevel = 0,
  color = '#FFFFFF',
  barCount = 5,
  barWidth = 4,
  barSpacing = 3,
  minHeight = 8,
  maxHeight = 28,
}: AudioWaveformProps) {
  const { weights, levels, moveTo } = useWave(barCount);
  useEffect(() => {
    // When inactive, each bar gets the target 0, which WaveBar draws as minHeight: the bars shrink
    // to stubs but stay in the row.
    if (isActive) moveTo(rowTargets(weights, audioLevel), 80);
    else
      moveTo(
        weights.map(() => 0),
        150,
      );
  }, [isActive, audioLevel, weights, moveTo]);
  return (
    <View style={styles.row}>
      {weights.map((_, bar) => (
        <WaveBar
          // biome-ignore lint/suspicious/noArrayIndexKey: a bar is its place.
          key={bar}
          index={bar}
          levels={levels}
          color={color}
          width={barWidth}
          spacing={barSpacing}
          minHeight={minHeight}
          maxHeight={maxHeight}
        />
      ))}
    </View>
  );
}

/**
 * The height is fixed, so moving bars don't push their surroundings about; a maxHeight above 36
 * would stick out of the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', height: 36 },
});
