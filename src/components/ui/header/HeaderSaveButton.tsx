import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Spinner } from '@/components/shell/Spinner';
import { Glyph } from '@/components/ui/glyphs';
import { useThemeContext } from '@/components/ui/theme';
import { HeaderButton } from './HeaderButton';

interface HeaderSaveButtonProps {
  loading: boolean;
  disabled?: boolean;
  onPress: () => void;
  testID?: string;
}

/** Saves a form: a check mark, faint until the form can be saved, a spinner while it is. */
export function HeaderSaveButton({ loading, disabled = false, onPress, testID }: HeaderSaveButtonProps) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  return (
    <HeaderButton
      accessibilityLabel={t('common.save')}
      disabled={loading || disabled}
      onPress={onPress}
      testID={testID}
    >
      {loading ? (
        <Spinner size={18} color={colors.text} />
      ) : (
        <Glyph name="check" size={20} color={colors.text} style={{ opacity: disabled ? 0.35 : 1 }} />
      )}
    </HeaderButton>
  );
}
