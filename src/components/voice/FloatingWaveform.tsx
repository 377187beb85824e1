/*
 * Shows a card with swaying bars and, once there is some, the transcript so far. FloatingWaveform
 * only decides whether the card exists; Card owns the wave and a timer that keeps feeding it new
 * targets. The targets depend on the loudness and on the time, so the bars go on moving while the
 * loudness stays the same.
 */
import { useEffect } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import { RADIUS, SPACE, TEXT_SIZE } from '@/components/ui/theme';
import { swayingTargets } from '@/domain/voice/waveform';
import { clock } from '@/platform/clock';
import { useWave } from './useWave';
import { WaveBar } from './WaveBar';

interface FloatingWaveformProps {
  isActive: boolean;
  /** From 0 to 1. */
  audioLevel?: number;
  backgroundColor?: string;
  /** Of the bars and the text. */
  waveColor?: string;
  partialTranscript?: string;
}

const BARS = 9;
const LINE = 22;
/**
 * With lines of 22 the transcript gets at most 110 points of height; what doesn't fit is cut off
 * at the top.
 */
const MOST_LINES = 5;

/** A card that shows a voice and what has been understood of it; touches go through it. */
export function FloatingWaveform({ isActive, ...card }: FloatingWaveformProps) {
  // Card is mounted only while active, so its timer can't run behind a hidden card, and mounting
  // and unmounting set off the fades.
  return isActive ? <Card {...card} /> : null;
}

function Card({
  audioLevel = 0,
  backgroundColor = 'rgba(0, 0, 0, 0.1)',
  waveColor = '#000000',
  partialTranscript = '',
}: Omit<FloatingWaveformProps, 'isActive'>) {
  const { weights, levels, moveTo } = useWave(BARS);
  useEffect(() => {
    const move = () => moveTo(swayingTargets(weights, audioLevel, clock.now()), 80);
    // The first move comes at once, as the interval waits 100 ms before its first call.
    move();
    // Every change of audioLevel clears this timer and starts another. If levels come faster than
    // every 100 ms, the interval never fires and the direct call above does all the moving.
    const timer = clock.setInterval(move, 100);
    return () => clock.clearInterval(timer);
  }, [audioLevel, weights, moveTo]);
  return (
    <Animated.View
      entering={FadeIn.duration(200)}
      exiting={FadeOut.duration(150)}
      style={[styles.card, { backgroundColor }]}
    >
      <View style={styles.row}>
        {weights.map((_, bar) => (
          <WaveBar
            // biome-ignore lint/suspicious/noArrayIndexKey: a bar is its place.
            key={bar}
            index={bar}
            levels={levels}
            color={waveColor}
            width={6}
            spacing={6}
            minHeight={12}
            maxHeight={72}
          />
        ))}
      </View>
      {partialTranscript ? (
        <View style={styles.lastLines}>
          <Text style={[styles.text, { color: waveColor }]}>{partialTranscript}</Text>
        </View>
      ) : null}
    </Animated.View>
  );
}

/**
 * The row is as high as the bars' maxHeight of 72, so the card keeps its size while they move.
 */
const styles = StyleSheet.create({
  card: {
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACE.l,
    minWidth: 160,
    minHeight: 160,
    maxWidth: '85%',
    padding: SPACE.xl,
    borderRadius: RADIUS.dialog,
    boxShadow: '0 8px 32px rgba(17, 24, 39, 0.16)',
    pointerEvents: 'none',
  },
  row: { flexDirection: 'row', alignItems: 'center', height: 72 },
  // Of a long text the end is seen, which is being spoken.
  lastLines: { maxHeight: MOST_LINES * LINE, justifyContent: 'flex-end', overflow: 'hidden' },
  text: { fontSize: TEXT_SIZE.field, lineHeight: LINE, textAlign: 'center' },
});
