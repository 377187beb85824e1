import { Pressable, StyleSheet, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { type ClassicGlyph, Glyph } from '@/components/ui/glyphs';
import { readableOn, SPACE, useThemeContext } from '@/components/ui/theme';

interface Props {
  showFilters: boolean;
  onToggleFilters: () => void;
  showRecurringOnly: boolean;
  onToggleRecurring: () => void;
}

/** Beside the search: the filters, and the repeating tasks alone. */
export function ControlButtons(props: Props) {
  const { t } = useLocalization();
  return (
    <View style={styles.row}>
      <Toggle
        icon="filter"
        label={t('controls.filter')}
        isOn={props.showFilters}
        opensSomething
        onPress={props.onToggleFilters}
      />
      <Toggle
        icon="refresh"
        label={t('tasks.filter.recurring_only')}
        isOn={props.showRecurringOnly}
        onPress={props.onToggleRecurring}
      />
    </View>
  );
}

interface ToggleProps {
  icon: ClassicGlyph;
  label: string;
  isOn: boolean;
  opensSomething?: boolean;
  onPress: () => void;
}

function Toggle({ icon, label, isOn, opensSomething, onPress }: ToggleProps) {
  const { card, button } = useThemeContext().colors;
  return (
    <Pressable
      role="button"
      aria-label={label}
      {...(opensSomething
        ? { 'aria-expanded': isOn }
        : { accessibilityState: { selected: isOn }, 'aria-pressed': isOn })}
      hitSlop={4}
      onPress={onPress}
      style={({ pressed }) => [
        styles.toggle,
        { backgroundColor: isOn ? button.primary : card.background },
        pressed && styles.pressed,
      ]}
    >
      <Glyph name={icon} size={17} color={isOn ? readableOn(button.primary) : button.searchBarIcon} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: SPACE.s },
  toggle: { width: 44, height: 44, borderRadius: 12, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.7 },
});
