import { Pressable, StyleSheet, Text } from 'react-native';
import { Spinner } from '@/components/shell/Spinner';
import { DoodleIcon } from '@/components/ui/doodles';
import { useFormColors } from '@/components/ui/form';
import { RADIUS, SPACE, TEXT_SIZE, useThemeContext } from '@/components/ui/theme';

interface Props {
  text: string;
  isUploading: boolean;
  onPress: () => void;
}

/** Stands in a form where a photo may be. */
export function PhotoButton({ text, isUploading, onPress }: Props) {
  const { colors } = useThemeContext();
  const { isDark, well } = useFormColors();
  return (
    <Pressable
      role="button"
      aria-label={text}
      aria-busy={isUploading}
      disabled={isUploading}
      onPress={onPress}
      style={({ pressed }) => [styles.button, { backgroundColor: well }, pressed && { opacity: 0.7 }]}
    >
      {isUploading ? (
        <Spinner color={colors.textSecondary} />
      ) : (
        <>
          <DoodleIcon name="camera" size={30} dark={isDark} />
          <Text style={[styles.text, { color: colors.text }]}>{text}</Text>
        </>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACE.m,
    minHeight: 64,
    borderRadius: RADIUS.card,
  },
  text: { fontSize: TEXT_SIZE.body, fontWeight: '500' },
});
