import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Spinner } from '@/components/shell/Spinner';
import { Glyph } from '@/components/ui/glyphs';
import { useWindowInsets } from '@/components/ui/screen';
import { readableOn, SCREEN_EDGE, SPACE, TEXT_SIZE, useThemeContext } from '@/components/ui/theme';
import { useCallDuration } from '@/components/voice/call/CallClock';
import { minutesAndSeconds } from '@/domain/voice/call';
import type { TranslationState } from '@/sync/voice/translation';

interface Props extends TranslationState {
  onStart: () => void;
  onStop: () => void;
  onClearError: () => void;
}

/** Begins and ends the listening, and says how it goes. */
export function RecordBar({ status, error, onStart, onStop, onClearError, ...state }: Props) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const { bottom } = useWindowInsets();
  const isLive = status === 'live';
  const isBusy = status === 'connecting' || status === 'stopping';
  const color = isLive ? colors.status.error : colors.button.ink;
  return (
    <View style={[styles.bar, { paddingBottom: bottom + SPACE.l }]}>
      {error ? (
        <Pressable role="alert" onPress={onClearError} hitSlop={SPACE.s}>
          <Text style={[styles.text, { color: colors.status.error }]}>{t(error)}</Text>
        </Pressable>
      ) : null}
      <StatusLine status={status} {...state} />
      <Pressable
        role="button"
        aria-label={t(isLive ? 'translator.stop' : 'translator.start')}
        aria-busy={isBusy}
        disabled={isBusy}
        onPress={isLive ? onStop : onStart}
        style={({ pressed }) => [styles.button, { backgroundColor: color }, pressed && styles.pressed]}
      >
        {isBusy ? (
          <Spinner color={readableOn(color)} />
        ) : (
          <Glyph family="rounded" name={isLive ? 'stop' : 'mic'} size={30} color={readableOn(color)} />
        )}
      </Pressable>
    </View>
  );
}

function StatusLine({ status, isHearing, liveSince }: Pick<Props, 'status' | 'isHearing' | 'liveSince'>) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const seconds = useCallDuration(liveSince);
  const heard = t(isHearing ? 'translator.hearing' : 'translator.listening');
  const texts = {
    idle: t('translator.tap_to_start'),
    connecting: t('translator.connecting'),
    stopping: t('translator.stopping'),
    live: `${heard} · ${minutesAndSeconds(seconds)}`,
  };
  return <Text style={[styles.text, { color: colors.textSecondary }]}>{texts[status]}</Text>;
}

const styles = StyleSheet.create({
  bar: { alignItems: 'center', gap: SPACE.m, paddingHorizontal: SCREEN_EDGE, paddingTop: SPACE.m },
  text: { fontSize: TEXT_SIZE.body, fontVariant: ['tabular-nums'], textAlign: 'center' },
  button: { width: 72, height: 72, alignItems: 'center', justifyContent: 'center', borderRadius: 36 },
  pressed: { opacity: 0.7 },
});
