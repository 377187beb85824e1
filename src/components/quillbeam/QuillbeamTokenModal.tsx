/*
 * Fetches the desktop token from the service when the dialog opens and shows it, the reason it
 * can't be shown, or an offer to make a new one. The answer lands in token or failure, and the two
 * together decide the message, the spinner and the button. Making a new token is left to the
 * caller.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Spinner } from '@/components/shell/Spinner';
import { DialogButtons, DialogFrame, DialogMessage, PillButton } from '@/components/ui/dialogs';
import { SPACE, useThemeContext } from '@/components/ui/theme';
import { failureText } from '@/services/failureText';
import { quillbeamApi } from '@/services/quillbeam/quillbeamApi';
import { TokenField } from './TokenField';

interface Props {
  isGenerating: boolean;
  onRegenerate: () => void;
  onClose: () => void;
}

/** The token that the service knows now, which may be newer than the one on this device. */
export function QuillbeamTokenModal({ isGenerating, onRegenerate, onClose }: Props) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  // Three states in one: undefined means no answer yet or a failed request, null means the service
  // answered without a token, and a string is the token. Only null brings the regenerate button;
  // after a failure there is just the close button.
  const [token, setToken] = useState<string | null>();
  const [failure, setFailure] = useState<string>();
  useEffect(() => {
    quillbeamApi
      .getDesktopToken()
      // A new token in place of one that can't be told just now would end the desktop's link.
      .then(setToken, (error: unknown) => setFailure(failureText(error) || t('errors.api.fetch_failed')));
  }, [t]);

  // Closes first, because the new token is shown in the screen's body, which this dialog would
  // cover.
  const regenerate = () => {
    onClose();
    onRegenerate();
  };
  const buttons = (
    <DialogButtons>
      {token === null ? (
        <PillButton text={t('quillbeam.regenerate_token')} disabled={isGenerating} onPress={regenerate} />
      ) : (
        <PillButton kind="secondary" text={t('quillbeam.close')} onPress={onClose} />
      )}
    </DialogButtons>
  );
  // The spinner needs both conditions: token stays undefined after a failure, so without the
  // second one it would turn forever beside the error text.
  return (
    <DialogFrame
      visible
      label={t('quillbeam.your_token')}
      onRequestClose={onClose}
      onBackdropPress={onClose}
      footer={buttons}
    >
      <DialogMessage
        doodle="key"
        title={t('quillbeam.your_token')}
        message={token === null ? t('quillbeam.token_unavailable') : failure}
      />
      <View style={styles.body}>
        {token === undefined && !failure ? <Spinner color={colors.primary} /> : null}
        {token ? <TokenField token={token} /> : null}
      </View>
    </DialogFrame>
  );
}

const styles = StyleSheet.create({ body: { alignItems: 'center', marginTop: SPACE.m } });
