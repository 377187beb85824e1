import { Pressable, StyleSheet } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Glyph } from '@/components/ui/glyphs';
import { EditIcon } from '@/components/ui/header';
import { useThemeContext, withAlpha } from '@/components/ui/theme';

interface Props {
  action: 'edit' | 'delete';
  /** Across. */
  size: 24 | 32;
  /** What it edits or deletes. */
  title: string;
  hitSlop?: number;
  onPress: () => void;
}

/** The small buttons at the end of a task's row. */
export function RoundButton({ action, size, title, hitSlop = 8, onPress }: Props) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const isEdit = action === 'edit';
  const iconSize = size === 24 ? 12 : 18;
  const backgroundColor = isEdit
    ? withAlpha(colors.button.secondary, 0x40)
    : withAlpha(colors.status.error, 0x20);
  return (
    <Pressable
      role="button"
      aria-label={`${t(isEdit ? 'controls.edit' : 'tasks.actions.delete')}: ${title}`}
      hitSlop={hitSlop}
      onPress={onPress}
      style={({ pressed }) => [
        styles.button,
        { width: size, height: size, backgroundColor },
        pressed && styles.pressed,
      ]}
    >
      {isEdit ? (
        <EditIcon size={iconSize} color={colors.text} />
      ) : (
        <Glyph name="trash" size={iconSize} color={colors.status.error} />
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: { borderRadius: 16, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.6 },
});
