/*
 * Wires the report buttons to the same hooks that load and generate reports, for today and for the
 * week that contains it. Asking for a report here therefore goes through those hooks and is not a
 * mere picture. Viewing one leaves the sheet for the route of the daily or weekly report. A last
 * button, for yesterday, is fixed in its checking state.
 */
import { router } from 'expo-router';
import { StyleSheet, View } from 'react-native';
import { ReportButton } from '@/components/reports/controls/ReportButton';
import { SuccessModal } from '@/components/reports/controls/SuccessModal';
import { WeeklyReportButton } from '@/components/reports/controls/WeeklyReportButton';
import { SCREEN_EDGE, SPACE } from '@/components/ui/theme';
import { addDaysToKey, getTodayString, mondayOf } from '@/domain/calendar/dateKeys';
import { useReportState } from '@/hooks/reports/useReportState';
import { useWeeklyReport } from '@/hooks/reports/useWeeklyReport';
import { Caption, SampleGroup } from '../Sample';

export function ReportSamples() {
  const today = getTodayString();
  const monday = mondayOf(today);
  // The modal's fields and the generator are taken out by name, and what remains in day is spread
  // onto ReportButton as props. A field added to the hook would thus reach the button too.
  const { successModalVisible, setSuccessModalVisible, handleGenerateReport, ...day } = useReportState(today);
  // The button counts as checking just while the state is loading and no report is held, so a
  // reload with a report at hand does not hide it.
  const week = useWeeklyReport(monday);
  // Shared by the button and the success modal. The modal is closed before the push, since
  // otherwise its visible flag would still be set on coming back to the sheet.
  const viewDay = () => {
    setSuccessModalVisible(false);
    router.push({ pathname: '/daily-report', params: { date: today } });
  };
  return (
    <SampleGroup title="Reports on demand" from="@/components/reports/controls">
      <View style={styles.parts}>
        <Caption text="They write today's report and this week's. By itself the service writes both once these are over." />
        <ReportButton
          selectedDate={today}
          {...day}
          onViewReport={viewDay}
          onGenerateReport={() => void handleGenerateReport()}
        />
        <WeeklyReportButton
          weekStart={monday}
          reportCheckLoading={week.state === 'loading' && !week.report}
          reportExists={!!week.report}
          reportLoading={week.isGenerating}
          onViewReport={() => router.push({ pathname: '/weekly-report', params: { weekStart: monday } })}
          onGenerateReport={() => void week.generate()}
        />
        {week.problem ? <Caption text={week.problem} /> : null}
        <ReportButton
          selectedDate={addDaysToKey(today, -1)}
          reportCheckLoading
          reportExists={false}
          reportLoading={false}
          onViewReport={viewDay}
          onGenerateReport={viewDay}
        />
      </View>
      <SuccessModal
        visible={successModalVisible}
        selectedDate={today}
        onClose={() => setSuccessModalVisible(false)}
        onViewReport={viewDay}
      />
    </SampleGroup>
  );
}

const styles = StyleSheet.create({ parts: { gap: SPACE.m, paddingHorizontal: SCREEN_EDGE } });
