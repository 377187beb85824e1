import { useState } from 'react';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import type { RoundedGlyph } from '@/components/ui/glyphs';
import { useThemeContext } from '@/components/ui/theme';
import { explainPasswordRefusal } from '@/domain/account/accountRefusals';
import { isPasswordLongEnough, isPasswordTooLong } from '@/domain/account/passwordStrength';
import { useCredentialChange } from '@/hooks/account/useCredentialChange';
import { changePassword } from '@/services/auth/authClient';
import { ChangeForm } from './change/ChangeForm';
import { fieldColors } from './change/fieldColors';
import { PasswordRequirements } from './change/PasswordRequirements';
import { PasswordStrengthMeter } from './change/PasswordStrengthMeter';
import { FloatingInput } from './FloatingInput';

/** Changes the password and signs the user's other devices out. */
export function ChangePasswordScreen() {
  const { t } = useLocalization();
  const [currentPassword, setCurrentPassword] = useState('');
  const [newPassword, setNewPassword] = useState('');
  const form = useCredentialChange({
    canSave: currentPassword !== '' && isPasswordLongEnough(newPassword) && !isPasswordTooLong(newPassword),
    request: () => changePassword({ currentPassword, newPassword, revokeOtherSessions: true }),
    explain: explainPasswordRefusal,
    failure: 'change_password.error.failed',
    success: { title: 'change_password.success', backAfterMs: 1000 },
  });
  return (
    <ChangeForm
      {...form}
      icon="shield-checkmark-outline"
      title={t('change_password.description_title')}
      description={t('change_password.description')}
    >
      <PasswordField
        label={t('change_password.current_password')}
        icon="lock-closed-outline"
        kind="current-password"
        value={currentPassword}
        onChangeText={setCurrentPassword}
        onSubmit={form.save}
      />
      <PasswordField
        label={t('change_password.new_password')}
        icon="key-outline"
        kind="new-password"
        value={newPassword}
        onChangeText={setNewPassword}
        onSubmit={form.save}
      />
      <PasswordStrengthMeter password={newPassword} />
      <PasswordRequirements password={newPassword} />
    </ChangeForm>
  );
}

interface FieldProps {
  label: string;
  icon: RoundedGlyph;
  kind: 'current-password' | 'new-password';
  value: string;
  onChangeText: (text: string) => void;
  onSubmit: () => void;
}

function PasswordField({ kind, onSubmit, ...field }: FieldProps) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const [isShown, setIsShown] = useState(false);
  return (
    <FloatingInput
      {...field}
      colors={fieldColors(colors)}
      secureTextEntry={!isShown}
      onSubmitEditing={onSubmit}
      autoCapitalize="none"
      autoCorrect={false}
      autoComplete={kind}
      textContentType={kind === 'new-password' ? 'newPassword' : 'password'}
      rightIcon={isShown ? 'eye-outline' : 'eye-off-outline'}
      rightIconLabel={t(isShown ? 'controls.hide_password' : 'controls.show_password')}
      onRightIconPress={() => setIsShown(!isShown)}
    />
  );
}
