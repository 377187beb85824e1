import { useRef } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Logo } from '@/components/ui/illustrations';
import { useDebugTaps } from '@/hooks/account/useDebugTaps';
import type { LoginStep } from '@/hooks/account/useLoginForm';
import { useLoginStyles } from './loginStyles';

interface Props {
  step: LoginStep;
  email: string;
  /** Gets the header's place in the window after each layout. */
  onPlaced: (top: number, height: number) => void;
}

export function LoginHeader({ step, email, onPlaced }: Props) {
  const view = useRef<View>(null);
  const place = () => view.current?.measureInWindow((_x, top, _width, height) => onPlaced(top, height));
  return (
    <View ref={view} onLayout={place} style={layout.header}>
      {step === 'code' ? <CodeSent email={email} /> : <Brand />}
    </View>
  );
}

function Brand() {
  const { t } = useLocalization();
  const styles = useLoginStyles();
  const tap = useDebugTaps();
  return (
    <Pressable accessible={false} tabIndex={-1} onPress={tap} style={styles.brand}>
      <Logo size={48} radius={12} />
      <Text role="heading" style={styles.title}>
        {t('auth.login.title')}
      </Text>
    </Pressable>
  );
}

/** Marks the place of the address in the translated sentence, so that it can be drawn in bold. */
const ADDRESS = '\u0000';

function CodeSent({ email }: { email: string }) {
  const { t } = useLocalization();
  const styles = useLoginStyles();
  const [before, after] = t('auth.email_code.code_sent', { email: ADDRESS }).split(ADDRESS);
  return (
    <>
      <Text role="heading" style={styles.codeTitle}>
        {t('auth.email_code.code_title')}
      </Text>
      <Text style={styles.subtitle}>
        {before}
        <Text style={styles.address}>{email}</Text>
        {after}
      </Text>
    </>
  );
}

const layout = StyleSheet.create({ header: { marginBottom: 32 } });
