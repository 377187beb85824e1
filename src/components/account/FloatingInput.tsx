import { useEffect, useState } from 'react';
import { StyleSheet, Text, TextInput, type TextInputProps, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { Glyph, type RoundedGlyph } from '@/components/ui/glyphs';
import { MOTION_DURATION } from '@/components/ui/motion';
import { RADIUS } from '@/components/ui/theme';
import { PulsingIcon } from './PulsingIcon';

export interface FieldColors {
  text: string;
  /** Label and icons of a field without focus. */
  resting: string;
  focused: string;
  border: string;
  background: string;
}

interface FloatingInputProps extends Omit<TextInputProps, 'style' | 'placeholder'> {
  label: string;
  icon: RoundedGlyph;
  value: string;
  colors: FieldColors;
  rightIcon?: RoundedGlyph;
  /** What a screen reader calls the right icon. */
  rightIconLabel?: string;
  onRightIconPress?: () => void;
}

/** A text field whose label rests inside it and moves up onto its border while there is something to read. */
export function FloatingInput({
  label,
  icon,
  value,
  colors,
  rightIcon,
  rightIconLabel,
  onRightIconPress,
  onFocus,
  onBlur,
  ...input
}: FloatingInputProps) {
  const [isFocused, setFocused] = useState(false);
  const isFloating = isFocused || value !== '';
  const floating = useSharedValue(isFloating ? 1 : 0);
  useEffect(() => {
    floating.set(withTiming(isFloating ? 1 : 0, { duration: MOTION_DURATION.fast }));
  }, [floating, isFloating]);
  const labelPlace = useAnimatedStyle(() => ({
    top: REST_TOP + floating.value * (FLOAT_TOP - REST_TOP),
    transform: [{ scale: 1 + floating.value * (FLOAT_SCALE - 1) }],
  }));
  const accent = isFocused ? colors.focused : colors.resting;

  return (
    <View
      style={[
        styles.field,
        { backgroundColor: colors.background, borderColor: isFocused ? colors.focused : colors.border },
      ]}
    >
      <Glyph family="rounded" name={icon} size={20} color={accent} />
      <View style={styles.area}>
        <Animated.View aria-hidden style={[styles.label, labelPlace]}>
          {isFloating && <View style={[styles.gap, { backgroundColor: colors.background }]} />}
          <Text numberOfLines={1} style={[styles.labelText, { color: accent }]}>
            {label}
          </Text>
        </Animated.View>
        <TextInput
          aria-label={label}
          {...input}
          value={value}
          selectionColor={colors.focused}
          placeholderTextColor={colors.resting}
          onFocus={(event) => {
            setFocused(true);
            onFocus?.(event);
          }}
          onBlur={(event) => {
            setFocused(false);
            onBlur?.(event);
          }}
          style={[styles.input, { color: colors.text }]}
        />
      </View>
      {rightIcon && (
        <PulsingIcon name={rightIcon} color={accent} label={rightIconLabel} onPress={onRightIconPress} />
      )}
    </View>
  );
}

const REST_TOP = 14;
const FLOAT_TOP = -13;
const FLOAT_SCALE = 12 / 16;

const styles = StyleSheet.create({
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 56,
    marginBottom: 16,
    paddingHorizontal: 16,
    borderWidth: 1.5,
    borderRadius: RADIUS.button + 2,
  },
  area: { flex: 1, height: '100%', marginLeft: 12 },
  // Its middle stays in place however large the letters are.
  label: {
    position: 'absolute',
    left: -4,
    height: 24,
    justifyContent: 'center',
    paddingHorizontal: 4,
    transformOrigin: 'left center',
    pointerEvents: 'none',
    zIndex: 1,
  },
  // Where the floating label crosses the field's border, it interrupts it.
  gap: { position: 'absolute', left: 0, right: 0, top: 10.5, height: 3 },
  labelText: { flexShrink: 0, fontSize: 16, lineHeight: 24 },
  input: {
    flex: 1,
    minWidth: 0,
    paddingTop: 8,
    paddingBottom: 0,
    paddingHorizontal: 0,
    fontSize: 16,
    // The border already shows the focus.
    outlineWidth: 0,
  },
});
