import { useState } from 'react';
import { StyleSheet, Text, TextInput, View } from 'react-native';
import type { LoginColors } from './loginColors';

interface CodeCellsProps {
  length: number;
  value: string;
  /** Gets the text as it was typed or pasted. */
  onChangeText: (text: string) => void;
  theme: LoginColors;
  hasError: boolean;
  label?: string;
}

/** A row of digits over one hidden field, which keeps pasting, autofill and screen readers working. */
export function CodeCells({ length, value, onChangeText, theme, hasError, label }: CodeCellsProps) {
  const [isFocused, setFocused] = useState(false);
  const active = Math.min(value.length, length - 1);
  const borderOf = (cell: number) => {
    if (hasError) return theme.error;
    if (isFocused && cell === active) return theme.primary;
    return value[cell] ? theme.textTertiary : theme.inputBorder;
  };
  return (
    <View style={styles.row}>
      {Array.from({ length }, (_, cell) => (
        <View
          // biome-ignore lint/suspicious/noArrayIndexKey: a cell is its place
          key={cell}
          aria-hidden
          style={[styles.cell, { backgroundColor: theme.card, borderColor: borderOf(cell) }]}
        >
          <Text style={[styles.digit, { color: theme.text }]}>{value[cell]}</Text>
        </View>
      ))}
      <TextInput
        aria-label={label}
        autoFocus
        autoComplete="one-time-code"
        textContentType="oneTimeCode"
        inputMode="numeric"
        caretHidden
        value={value}
        onChangeText={onChangeText}
        onFocus={() => setFocused(true)}
        onBlur={() => setFocused(false)}
        style={styles.input}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: 10 },
  cell: {
    flexShrink: 1,
    width: 46,
    height: 56,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1.5,
    borderRadius: 12,
  },
  digit: { fontSize: 24, fontWeight: '600' },
  input: {
    ...StyleSheet.absoluteFill,
    // Quite invisible fields can't take the focus.
    opacity: 0.011,
    color: 'transparent',
    fontSize: 1,
    outlineWidth: 0,
  },
});
