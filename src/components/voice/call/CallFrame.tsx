import { type ReactNode, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { ModalLayer } from '@/components/ui/dialogs';
import { SystemBars } from '@/components/ui/theme';
import { keepAwake } from '@/platform/keepAwake';
import { CallBackground } from './CallBackground';

/** What stays while a call changes its way: the whole screen, dark and awake. */
export function CallFrame({ onClose, children }: { onClose: () => void; children: ReactNode }) {
  const { t } = useLocalization();
  useEffect(() => keepAwake('voice-call'), []);
  return (
    <ModalLayer visible animation="slide" label={t('chat.voice_conv_title')} onRequestClose={onClose}>
      <SystemBars over="dark" />
      {/* The call itself has the keyboard's focus first: a ring around one of its buttons would say nothing. */}
      <View tabIndex={-1} style={styles.call}>
        <CallBackground />
        {children}
      </View>
    </ModalLayer>
  );
}

const styles = StyleSheet.create({ call: { flex: 1, outlineWidth: 0 } });
