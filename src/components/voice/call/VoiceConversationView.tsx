import { type ReactNode, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { useWindowInsets } from '@/components/ui/screen';
import { SPACE, TEXT_SIZE } from '@/components/ui/theme';
import type { VoiceCallPhase } from '@/domain/voice/call';
import { CallButton } from './CallButton';
import { CallHeader } from './CallHeader';
import { CALL_PALETTE } from './callStyles';
import { PhotoMenu, type PhotoSource } from './PhotoMenu';

export interface VoiceConversationViewProps {
  /** When the call's clock began, in milliseconds; null as long as it hasn't. */
  callStartedAt: number | null;
  phase: VoiceCallPhase;
  /** Nobody has answered yet. */
  dialing?: boolean;
  micDenied: boolean;
  /** What the user is saying, and what they said last. */
  partialTranscript: string;
  lastTranscript: string;
  /** What is left of the day's time. */
  quotaLabel: string | null;
  quotaNotice: { title: string; body: string } | null;
  isMuted: boolean;
  onClose: () => void;
  onVoicePress: () => void;
  /** A tap on the companion's picture. */
  onOrbPress?: () => void;
  onMuteToggle: () => void;
  /** Left out where photos can't be sent. */
  onPhoto?: (source: PhotoSource) => void;
  /** Over everything else. */
  children?: ReactNode;
}

/** A call with the assistant on the whole screen. Whoever holds the call says all that it shows. */
export function VoiceConversationView(props: VoiceConversationViewProps) {
  const { dialing = false, quotaNotice, isMuted, onClose, onPhoto } = props;
  const { t } = useLocalization();
  const { top, bottom } = useWindowInsets();
  const [isChoosingPhoto, setIsChoosingPhoto] = useState(false);
  return (
    <>
      <View style={[styles.screen, { paddingTop: top + SPACE.m, paddingBottom: bottom + SPACE.xl }]}>
        <View style={styles.top}>
          {dialing ? null : (
            <CallButton
              size={44}
              icon="volume-medium"
              label={t('chat.voice_picker_title')}
              onPress={props.onVoicePress}
            />
          )}
        </View>
        <CallHeader
          callStartedAt={props.callStartedAt}
          phase={props.phase}
          dialing={dialing}
          quotaLabel={quotaNotice ? null : props.quotaLabel}
          onPress={props.onOrbPress}
        />
        <View style={styles.body} aria-live="polite">
          <CallTexts {...props} />
        </View>
        <View style={styles.controls}>
          {dialing ? null : (
            <CallButton
              icon={isMuted ? 'mic-off' : 'mic'}
              label={t('chat.voice_conv_mute')}
              isNamed
              isActive={isMuted}
              onPress={props.onMuteToggle}
            />
          )}
          <CallButton
            icon="call"
            label={t('chat.voice_conv_hang_up')}
            isNamed
            color={CALL_PALETTE.hangUp}
            onPress={onClose}
          />
          {onPhoto && !dialing ? (
            <CallButton
              icon="camera"
              label={t('chat.voice_conv_photo')}
              isNamed
              isActive={isChoosingPhoto}
              onPress={() => setIsChoosingPhoto(!isChoosingPhoto)}
            />
          ) : null}
        </View>
      </View>
      {onPhoto && isChoosingPhoto ? (
        <PhotoMenu
          bottom={bottom + 140}
          onClose={() => setIsChoosingPhoto(false)}
          onSelect={(source) => {
            setIsChoosingPhoto(false);
            onPhoto(source);
          }}
        />
      ) : null}
      {props.children}
    </>
  );
}

function CallTexts(props: VoiceConversationViewProps) {
  const { phase, dialing, micDenied, partialTranscript, lastTranscript, quotaNotice } = props;
  const { t } = useLocalization();
  if (quotaNotice) {
    return (
      <View style={styles.notice}>
        <Text style={styles.noticeTitle}>{quotaNotice.title}</Text>
        <Text style={styles.noticeBody}>{quotaNotice.body}</Text>
      </View>
    );
  }
  if (micDenied) return <Text style={styles.transcript}>{t('chat.permission_denied')}</Text>;
  if (dialing) return null;
  return (
    <Text numberOfLines={4} style={styles.transcript}>
      {(phase === 'listening' && partialTranscript) || lastTranscript}
    </Text>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, width: '100%', maxWidth: 560, alignSelf: 'center', paddingHorizontal: SPACE.xl },
  top: { height: 44, alignItems: 'flex-end' },
  body: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingVertical: SPACE.m },
  transcript: {
    minHeight: 52,
    color: CALL_PALETTE.textSecondary,
    fontSize: TEXT_SIZE.title,
    lineHeight: 26,
    textAlign: 'center',
  },
  notice: {
    gap: SPACE.s,
    padding: SPACE.xl,
    borderRadius: 20,
    backgroundColor: CALL_PALETTE.control,
  },
  noticeTitle: {
    color: CALL_PALETTE.text,
    fontSize: TEXT_SIZE.title,
    fontWeight: '600',
    textAlign: 'center',
  },
  noticeBody: {
    color: CALL_PALETTE.textSecondary,
    fontSize: TEXT_SIZE.body,
    lineHeight: 21,
    textAlign: 'center',
  },
  controls: { flexDirection: 'row', justifyContent: 'space-evenly' },
});
