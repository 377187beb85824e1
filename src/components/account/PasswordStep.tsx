import { StyleSheet, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import type { LoginForm } from '@/hooks/account/useLoginForm';
import { FloatingInput } from './FloatingInput';
import { LoginButton, LoginFailure, LoginLink } from './LoginControls';
import { loginFieldColors, useLoginColors } from './loginColors';

export function PasswordStep({ form }: { form: LoginForm }) {
  const { t } = useLocalization();
  const colors = loginFieldColors(useLoginColors());
  const { isPasswordShown } = form;
  return (
    <>
      <FloatingInput
        label={t('auth.login.email_placeholder')}
        icon="mail-outline"
        colors={colors}
        value={form.email}
        onChangeText={form.setEmail}
        inputMode="email"
        autoCapitalize="none"
        autoCorrect={false}
        autoComplete="username"
        textContentType="username"
      />
      <FloatingInput
        label={t('auth.login.password_placeholder')}
        icon="lock-closed-outline"
        colors={colors}
        value={form.password}
        onChangeText={form.setPassword}
        secureTextEntry={!isPasswordShown}
        autoCapitalize="none"
        autoCorrect={false}
        autoComplete="current-password"
        textContentType="password"
        rightIcon={isPasswordShown ? 'eye-outline' : 'eye-off-outline'}
        rightIconLabel={t(isPasswordShown ? 'controls.hide_password' : 'controls.show_password')}
        onRightIconPress={form.togglePassword}
      />
      <LoginFailure failure={form.failure} />
      <LoginButton label={t('auth.login.login_button')} onPress={form.signInWithPassword} />
      <View style={styles.links}>
        <LoginLink label={t('auth.email_code.use_code')} onPress={() => form.switchStep('email')} />
        <LoginLink label={t('auth.login.forgot_password')} onPress={form.openForgottenPassword} />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  links: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: 16, marginTop: 24 },
});
