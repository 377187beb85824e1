import { StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Glyph } from '@/components/ui/glyphs';
import { useThemeContext } from '@/components/ui/theme';
import { MIN_PASSWORD_LENGTH } from '@/domain/account/passwordStrength';
import { NoteCard } from './NoteCard';

export function PasswordRequirements({ password }: { password: string }) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const isMet = password.length >= MIN_PASSWORD_LENGTH;
  const color = isMet ? colors.status.success : colors.textSecondary;
  return (
    <NoteCard isSmall icon="information-circle-outline" title={t('change_password.requirements_title')}>
      <View style={styles.requirement}>
        <Glyph
          family="rounded"
          name={isMet ? 'checkmark-circle' : 'ellipse-outline'}
          size={16}
          color={color}
        />
        <Text style={[styles.text, { color }]}>{t('change_password.requirement_length')}</Text>
      </View>
    </NoteCard>
  );
}

const styles = StyleSheet.create({
  requirement: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  text: { flex: 1, fontSize: 13 },
});
