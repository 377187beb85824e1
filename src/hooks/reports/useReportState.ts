import { useState } from 'react';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { useToast } from '@/components/ui/toast';
import type { MessageKey } from '@/i18n';
import { ServiceRefusal } from '@/services/http/payloadOf';
import { dailyReportService } from '@/services/reports/dailyReportService';
import { useDailyReportStore } from '@/store/reports/dailyReports';
import { statusOf } from '@/sync/networkErrors';
import { whileUserStays } from '@/sync/usersWork';

/** Whether a day, YYYY-MM-DD, has a report, and how to have one written. */
export function useReportState(day: string) {
  const { t } = useLocalization();
  const { showError } = useToast();
  const reportCheckLoading = useDailyReportStore((state) => !state.hasHydrated);
  const reportExists = useDailyReportStore((state) => state.reportExistsCache[day] ?? false);
  const [reportLoading, setReportLoading] = useState(false);
  const [successModalVisible, setSuccessModalVisible] = useState(false);

  async function handleGenerateReport() {
    setReportLoading(true);
    try {
      const report = await whileUserStays(dailyReportService.generateReport(day, true));
      const { saveReportContent, updateReportExists } = useDailyReportStore.getState();
      if (report) saveReportContent(day, report);
      else updateReportExists(day, true);
      setSuccessModalVisible(true);
    } catch (error) {
      const text = error instanceof ServiceRefusal ? error.message : t(reasonOf(error));
      showError(t('errors.calendar.generate_failed'), text);
    }
    setReportLoading(false);
  }

  return {
    reportExists,
    reportCheckLoading,
    reportLoading,
    successModalVisible,
    setSuccessModalVisible,
    handleGenerateReport,
  };
}

function reasonOf(error: unknown): MessageKey {
  const status = statusOf(error);
  if (status === 401) return 'calendar.login_expired';
  return status === 500 ? 'calendar.server_error' : 'calendar.network_error';
}
