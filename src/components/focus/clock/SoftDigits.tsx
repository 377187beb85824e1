import { useState } from 'react';
import { StyleSheet, Text, type TextStyle, View } from 'react-native';
import Animated, { type CSSAnimationKeyframes } from 'react-native-reanimated';
import { useReduceMotion } from '@/components/ui/motion';

interface SoftDigitsProps {
  text: string;
  style: TextStyle;
}

/** Digits that melt into the next ones; those that stay don't move. */
export function SoftDigits({ text, style }: SoftDigitsProps) {
  return (
    <View style={styles.row}>
      {[...text].map((character, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a place is what stays while its character changes
        <Digit key={`${text.length} ${place}`} character={character} style={style} />
      ))}
    </View>
  );
}

function Digit({ character, style }: { character: string; style: TextStyle }) {
  const isStill = useReduceMotion();
  const [shown, setShown] = useState<{ character: string; last: string | null }>({ character, last: null });
  if (shown.character !== character) setShown({ character, last: shown.character });
  const isSoft = !isStill && shown.last !== null;
  if (!isSoft) {
    return (
      <View>
        <Text key={character} allowFontScaling={false} style={[styles.digit, style]}>
          {character}
        </Text>
      </View>
    );
  }
  return (
    <View>
      <Animated.Text
        key={character}
        allowFontScaling={false}
        style={[styles.digit, style, { ...FADE, animationName: FADE_IN }]}
      >
        {character}
      </Animated.Text>
      <Animated.Text
        key={`last ${shown.last}`}
        aria-hidden
        allowFontScaling={false}
        style={[styles.digit, style, styles.last, { ...FADE, animationName: FADE_OUT }]}
      >
        {shown.last}
      </Animated.Text>
    </View>
  );
}

const FADE = { animationDuration: 240, animationFillMode: 'both' } as const;
const FADE_IN: CSSAnimationKeyframes = { from: { opacity: 0 }, to: { opacity: 1 } };
const FADE_OUT: CSSAnimationKeyframes = { from: { opacity: 1 }, to: { opacity: 0 } };

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  digit: { fontWeight: '700', fontVariant: ['tabular-nums'], includeFontPadding: false },
  last: { position: 'absolute' },
});
