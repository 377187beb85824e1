import { useEffect, useState } from 'react';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { newVoiceSessionId } from '@/domain/voice/voiceSessionId';
import { useVoicePicker } from '@/hooks/voice/useVoicePicker';
import { createRoomCall, NEW_ROOM_CALL } from '@/sync/voice/roomCall';
import { useQuotaTexts } from './useQuotaTexts';
import { VoiceConversationView } from './VoiceConversationView';
import { VoicePickerSheet } from './VoicePickerSheet';

interface Props {
  conversationId?: string;
  onClose: () => void;
  /** Hands the call over to the live connection. */
  onFallback: () => void;
}

/** A call in a room of its own, in which the assistant hears and answers by itself. */
export function LiveKitVoiceCall({ conversationId, onClose, onFallback }: Props) {
  const { locale } = useLocalization();
  const [state, setState] = useState(NEW_ROOM_CALL);
  const picker = useVoicePicker({
    owner: 'LiveKitVoiceCall',
    onPreview: (voice, sample) => call.setVoice(voice, sample),
    onClosed(voice) {
      if (voice) call.setVoice(voice);
      call.endPicking();
    },
  });
  const { voice } = picker;
  const [call] = useState(() =>
    createRoomCall(newVoiceSessionId(), { conversationId, locale, voice, onFallback }, (change) =>
      setState((before) => ({ ...before, ...change })),
    ),
  );
  useEffect(() => call.begin(), [call]);
  const { answeredAt, isMicDenied, isUsedUp, quota } = state;
  return (
    <VoiceConversationView
      {...state}
      {...useQuotaTexts(quota, isUsedUp)}
      callStartedAt={answeredAt}
      dialing={answeredAt === null && !isMicDenied && !isUsedUp}
      micDenied={isMicDenied}
      onClose={onClose}
      onVoicePress={() => {
        if (call.beginPicking()) picker.open();
      }}
      onMuteToggle={call.toggleMute}
    >
      <VoicePickerSheet {...picker.sheet} />
    </VoiceConversationView>
  );
}
