import { useLocalization } from '@/components/shell/LocalizationProvider';
import type { VoiceQuota } from '@/domain/socket/protocol';
import { remainingCallTime } from '@/domain/voice/call';

/** What a call says of the day's time: what is left once that is little, or that it is used up. */
export function useQuotaTexts(quota: VoiceQuota | null, isUsedUp: boolean) {
  const { t } = useLocalization();
  const time = remainingCallTime(quota, isUsedUp);
  return {
    quotaLabel: time && t('chat.voice_quota_today_remaining', { time }),
    quotaNotice:
      quota && isUsedUp
        ? { title: t('chat.voice_quota_daily_used_title'), body: t('chat.voice_quota_daily_used_max') }
        : null,
  };
}
