import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { NetworkStatusBar } from '@/components/shell/NetworkStatusBar';
import { useStepBack } from '@/components/ui/navigation';
import { AboveKeyboard } from '@/components/ui/screen';
import { SystemBars } from '@/components/ui/theme';
import { useAuthState } from '@/hooks/account/useAuthState';
import { type LoginForm, useLoginForm } from '@/hooks/account/useLoginForm';
import { loadAuthClient } from '@/services/auth/authClient';
import { rememberLanguage } from '@/services/auth/requestLanguage';
import { CodeStep } from './CodeStep';
import { EmailStep } from './EmailStep';
import { LanguageGlobeButton } from './LanguageGlobeButton';
import { LoadingTips } from './LoadingTips';
import { LoginHeader } from './LoginHeader';
import { useDeviceScheme } from './loginColors';
import { useLoginStyles } from './loginStyles';
import { PasswordStep } from './PasswordStep';

const STEPS = { email: EmailStep, code: CodeStep, password: PasswordStep };

/** The way into the app: by a code sent to one's e-mail address, by password or with Google. */
export function LoginScreen() {
  const form = useLoginForm();
  const { isOperationLoading, isAuthenticated } = useAuthState();
  const styles = useLoginStyles();
  const insets = useSafeAreaInsets();
  useEffect(() => {
    loadAuthClient().catch(() => undefined);
  }, []);

  return (
    <View style={[styles.page, { paddingTop: insets.top }]}>
      <SystemBars over={useDeviceScheme()} />
      {isOperationLoading || isAuthenticated ? (
        <View style={layout.waiting}>
          <LoadingTips />
        </View>
      ) : (
        <Form form={form} topInset={insets.top} />
      )}
    </View>
  );
}

function Form({ form, topInset }: { form: LoginForm; topInset: number }) {
  useStepBack(form.step === 'email' ? null : () => form.switchStep('email'));
  const styles = useLoginStyles();
  const [globeTop, setGlobeTop] = useState<number | null>(null);
  const Step = STEPS[form.step];
  /** Half way to the header's middle, but never over it. */
  const placeGlobe = (top: number, height: number) => {
    const room = top - topInset;
    setGlobeTop(Math.max(EDGE, Math.min((room + height / 2) / 2, room - GLOBE)));
  };
  return (
    <AboveKeyboard>
      <ScrollView
        contentContainerStyle={layout.content}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
      >
        {/* Its place follows from the header's; until that is known it would only jump. */}
        <View style={[styles.globe, globeTop === null ? layout.unseen : { top: globeTop }]}>
          <LanguageGlobeButton onLanguageSelected={rememberLanguage} />
        </View>
        <LoginHeader step={form.step} email={form.email} onPlaced={placeGlobe} />
        <NetworkStatusBar />
        <Step form={form} />
      </ScrollView>
    </AboveKeyboard>
  );
}

/** The least above the language button, and its height with a gap below. */
const EDGE = 8;
const GLOBE = 38;

const layout = StyleSheet.create({
  unseen: { top: 20, opacity: 0 },
  waiting: { flex: 1, justifyContent: 'center' },
  content: {
    flexGrow: 1,
    justifyContent: 'center',
    alignSelf: 'center',
    width: '100%',
    maxWidth: 440,
    paddingHorizontal: 24,
    // The language button fits above the header, also when the keyboard leaves little.
    paddingVertical: EDGE + GLOBE,
  },
});
