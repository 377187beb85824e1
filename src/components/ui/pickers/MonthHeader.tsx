import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Glyph } from '@/components/ui/glyphs';
import { FOCUS_INSIDE, useThemeContext, withAlpha } from '@/components/ui/theme';

interface MonthHeaderProps {
  caption: string;
  open: { previous: boolean; next: boolean };
  onMove: (months: -1 | 1) => void;
}

/** The shown month's name between the arrows to its neighbours. */
export function MonthHeader({ caption, open, onMove }: MonthHeaderProps) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  return (
    <View style={styles.row}>
      <MonthArrow
        glyph="chevron-left"
        label={t('controls.previous_month')}
        open={open.previous}
        onPress={() => onMove(-1)}
      />
      <Text accessibilityLiveRegion="polite" style={[styles.caption, { color: colors.text }]}>
        {caption}
      </Text>
      <MonthArrow
        glyph="chevron-right"
        label={t('controls.next_month')}
        open={open.next}
        onPress={() => onMove(1)}
      />
    </View>
  );
}

interface MonthArrowProps {
  glyph: 'chevron-left' | 'chevron-right';
  label: string;
  open: boolean;
  onPress: () => void;
}

function MonthArrow({ glyph, label, open, onPress }: MonthArrowProps) {
  const { colors } = useThemeContext();
  return (
    <Pressable
      role="button"
      aria-label={label}
      disabled={!open}
      hitSlop={4}
      onPress={onPress}
      style={({ pressed }) => [styles.arrow, pressed && styles.pressed]}
    >
      <Glyph name={glyph} size={16} color={open ? colors.text : withAlpha(colors.textSecondary, 0x66)} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', marginBottom: 4 },
  caption: { flexShrink: 1, fontSize: 17, fontWeight: '600', textAlign: 'center' },
  arrow: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    ...FOCUS_INSIDE,
  },
  pressed: { opacity: 0.5 },
});
