import { useLocalization } from '@/components/shell/LocalizationProvider';
import { useToast } from '@/components/ui/toast';
import { useOneAtATime } from '@/hooks/shell/useOneAtATime';
import { copyText } from '@/platform/clipboard';
import { shareImage } from '@/platform/shareImage';

/** Passes on a report's cover as a picture, or its text. */
export function useReportSharing(cover: string, content: string) {
  const { t } = useLocalization();
  const { showSuccess, showError } = useToast();
  const [isSharing, begin] = useOneAtATime();

  const shareCover = () =>
    begin(async () => {
      try {
        const title = t('daily_report.share_cover_message');
        if (!(await shareImage(cover, { title, name: 'journal-cover' })))
          showError(t('daily_report.share_failed_title'), t('daily_report.share_unavailable_desc'));
      } catch (error) {
        console.log('[DailyReportScreen] 分享图片失败:', error);
        showError(t('daily_report.share_failed_title'), t('daily_report.share_failed_desc'));
      }
    });

  async function copyMarkdown() {
    if (await copyText(content))
      showSuccess(t('daily_report.export_success_title'), t('daily_report.export_success_desc'));
    else showError(t('daily_report.export_failed_title'), t('daily_report.export_failed_desc'));
  }

  return { isSharing, shareCover, copyMarkdown };
}
