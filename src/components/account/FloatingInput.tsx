import { useState } from 'react';
import { StyleSheet, TextInput, type TextInputProps, View } from 'react-native';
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

export interface FloatingInputProps extends Omit<TextInputProps, 'style' | 'placeholder'> {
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
  const floating = useSharedValue(value ? 1 : 0);
  const labelPlace = useAnimatedStyle(() => ({
    top: REST_TOP + floating.value * (FLOAT_TOP - REST_TOP),
    transform: [{ scale: 1 + floating.value * (FLOAT_SCALE - 1) }],
  }));
  const float = (to: 0 | 1) => floating.set(withTiming(to, { duration: MOTION_DURATION.fast }));
  const accent = isFocused ? colors.focused : colors.resting;
  const behindLabel = isFocused || value ? colors.background : 'transparent';

  return (
    <View
      style={[
        styles.field,
        { backgroundColor: colors.background, borderColor: isFocused ? colors.focused : colors.border },
      ]}
    >
      <Glyph family="rounded" name={icon} size={20} color={accent} />
      <View style={styles.area}>
        <Animated.Text
          aria-hidden
          numberOfLines={1}
          style={[styles.label, labelPlace, { color: accent, backgroundColor: behindLabel }]}
        >
          {label}
        </Animated.Text>
        <TextInput
          aria-label={label}
          {...input}
          value={value}
          selectionColor={colors.focused}
          placeholderTextColor={colors.resting}
          onFocus={(event) => {
            setFocused(true);
            float(1);
            onFocus?.(event);
          }}
          onBlur={(event) => {
            setFocused(false);
            if (!value) float(0);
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
const FLOAT_TOP = -10;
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
  label: {
    position: 'absolute',
    left: -4,
    paddingHorizontal: 4,
    fontSize: 16,
    lineHeight: 24,
    transformOrigin: 'left center',
    pointerEvents: 'none',
    zIndex: 1,
  },
  input: {
    flex: 1,
    minWidth: 0,
    paddingTop: 8,
    paddingBottom: 0,
    paddingHorizontal: 0,
    fontSize: 16,
    // The border already shows the focus.
    outline: 'none',
  },
});
