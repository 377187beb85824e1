import { StyleSheet, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import type { LoginForm } from '@/hooks/account/useLoginForm';
import { FloatingInput } from './FloatingInput';
import { LoginButton, LoginFailure, LoginLink } from './LoginControls';
import { loginFieldColors, useLoginColors } from './loginColors';
import { SocialLoginButtons } from './SocialLoginButtons';

export function EmailStep({ form }: { form: LoginForm }) {
  const { t } = useLocalization();
  const colors = loginFieldColors(useLoginColors());
  return (
    <>
      <SocialLoginButtons onGooglePress={form.signInWithGoogle} disabled={form.isSending} />
      <FloatingInput
        label={t('auth.login.email_placeholder')}
        icon="mail-outline"
        colors={colors}
        value={form.email}
        onChangeText={form.setEmail}
        editable={!form.isSending}
        inputMode="email"
        autoCapitalize="none"
        autoCorrect={false}
        autoComplete="email"
        textContentType="username"
        returnKeyType="next"
        blurOnSubmit={false}
        onSubmitEditing={form.continueByCode}
      />
      <LoginFailure failure={form.failure} />
      <LoginButton
        label={t(form.isSending ? 'auth.email_code.sending' : 'auth.email_code.continue')}
        disabled={form.isSending}
        onPress={form.continueByCode}
      />
      <View style={styles.links}>
        <LoginLink label={t('auth.email_code.use_password')} onPress={() => form.switchStep('password')} />
      </View>
    </>
  );
}

const styles = StyleSheet.create({ links: { alignItems: 'center', marginTop: 24 } });
