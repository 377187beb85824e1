import { StyleSheet, Text, View } from 'react-native';
import { WHATS_NEXT_BUTTON } from '@/components/ui/whatsNext';
import type { FocusMode } from '@/domain/focus/focusRecords';
import { MODE_BUTTON } from './dialRules';

interface ModeButtonsProps {
  options: readonly { key: FocusMode; label: string }[];
  current: FocusMode;
  /** The one under the finger. */
  hovered: FocusMode | null;
  isDark: boolean;
}

/** The modes above a dial that is being set. They hear no touches: the dial knows where its finger is. */
export function ModeButtons({ options, current, hovered, isDark }: ModeButtonsProps) {
  const { solidBg, solidText, outline, text } = WHATS_NEXT_BUTTON[isDark ? 'dark' : 'light'];
  const lookOf = (mode: FocusMode) => {
    if (mode === hovered)
      return { backgroundColor: solidBg, borderColor: solidBg, transform: [{ scale: 1.06 }] };
    return { borderColor: mode === current ? solidBg : outline };
  };
  return (
    <View aria-hidden style={styles.row}>
      {options.map(({ key, label }) => (
        <View key={key} style={[styles.button, lookOf(key)]}>
          <Text numberOfLines={1} style={[styles.label, { color: key === hovered ? solidText : text }]}>
            {label}
          </Text>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    position: 'absolute',
    top: -MODE_BUTTON.above,
    // Wider than a small dial, and still in its middle.
    left: -200,
    right: -200,
    flexDirection: 'row',
    justifyContent: 'center',
    gap: MODE_BUTTON.gap,
    pointerEvents: 'none',
  },
  button: {
    width: MODE_BUTTON.width,
    height: MODE_BUTTON.height,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 8,
    borderWidth: 1.5,
    borderRadius: 20,
  },
  label: { fontSize: 15, fontWeight: '600' },
});
