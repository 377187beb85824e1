import { useState } from 'react';
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { CODE_LENGTH } from '@/domain/account/signInRules';
import type { LoginForm } from '@/hooks/account/useLoginForm';
import { CodeCells } from './CodeCells';
import { LoginFailure, LoginLink } from './LoginControls';
import { useLoginColors } from './loginColors';
import { useLoginStyles } from './loginStyles';

export function CodeStep({ form }: { form: LoginForm }) {
  const { t } = useLocalization();
  const styles = useLoginStyles();
  const theme = useLoginColors();
  const { secondsToResend, isSending } = form;
  const canResend = secondsToResend === 0 && !isSending;
  const { fontScale } = useWindowDimensions();
  const [linksHeight, setLinksHeight] = useState(0);
  return (
    <>
      <View style={layout.cells}>
        <CodeCells
          length={CODE_LENGTH}
          value={form.code}
          onChangeText={form.enterCode}
          theme={theme}
          hasError={!!form.failure}
          label={t('auth.email_code.code_placeholder')}
        />
      </View>
      <LoginFailure failure={form.failure} />
      <View onLayout={({ nativeEvent }) => setLinksHeight(nativeEvent.layout.height)} style={layout.links}>
        <LoginLink label={t('auth.email_code.change_email')} onPress={() => form.switchStep('email')} />
        <View>
          {linksHeight < ONE_LINE * fontScale ? (
            <Text aria-hidden style={[styles.dot, layout.dot]}>
              ·
            </Text>
          ) : null}
          <LoginLink
            label={
              secondsToResend > 0
                ? t('auth.email_code.resend_in', { seconds: secondsToResend })
                : t('auth.email_code.resend')
            }
            active={canResend}
            disabled={!canResend}
            onPress={form.resendCode}
          />
        </View>
      </View>
    </>
  );
}

/** Higher than one line of links, lower than two. */
const ONE_LINE = 32;

const GAP = 24;

const layout = StyleSheet.create({
  cells: { marginBottom: 16 },
  links: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    columnGap: GAP,
    rowGap: 10,
    marginTop: 8,
  },
  dot: { position: 'absolute', left: -GAP, width: GAP, textAlign: 'center' },
});
