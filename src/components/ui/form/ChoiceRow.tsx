import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Glyph, type RoundedGlyph } from '@/components/ui/glyphs';
import { chosenState } from '@/components/ui/keyboard';
import { FOCUS_INSIDE, SPACE, TEXT_SIZE, TOUCH_HEIGHT, useThemeContext } from '@/components/ui/theme';
import { FieldRow } from './FieldRow';

interface Props<Value> {
  icon: RoundedGlyph;
  label: string;
  /** What is said of null, where that isn't its option's own label. */
  none?: string;
  value: Value;
  options: readonly { value: Value; label: string }[];
  onChange: (value: Value) => void;
}

/** A choice among a few, which fold out under their row. */
export function ChoiceRow<Value extends string | number | null>(props: Props<Value>) {
  const { icon, label, none, value, options, onChange } = props;
  const { colors } = useThemeContext();
  const [isOpen, setIsOpen] = useState(false);
  return (
    <View>
      <FieldRow
        icon={icon}
        label={label}
        value={(value === null && none) || options.find((option) => option.value === value)?.label}
        isOpen={isOpen}
        onPress={() => setIsOpen(!isOpen)}
      />
      {isOpen ? (
        <View role="menu" style={styles.options}>
          {options.map((option) => (
            <Pressable
              key={option.value}
              role="menuitem"
              {...chosenState(option.value === value)}
              onPress={() => {
                onChange(option.value);
                setIsOpen(false);
              }}
              style={({ pressed }) => [styles.option, pressed && { opacity: 0.6 }]}
            >
              <Text numberOfLines={1} style={[styles.text, { color: colors.text }]}>
                {option.label}
              </Text>
              {option.value === value ? <Glyph name="check" size={15} color={colors.tint} /> : null}
            </Pressable>
          ))}
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  options: { paddingBottom: SPACE.s },
  option: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACE.m,
    minHeight: TOUCH_HEIGHT,
    paddingLeft: 48,
    paddingRight: SPACE.l,
    ...FOCUS_INSIDE,
  },
  text: { flex: 1, fontSize: TEXT_SIZE.body },
});
