import { Stack } from 'expo-router';
import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ListLoading } from '@/components/shell/ListLoading';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { ScreenMessage } from '@/components/shell/ScreenMessage';
import { Spinner } from '@/components/shell/Spinner';
import { Header } from '@/components/ui/header';
import { ChatMarkdown, preprocessMarkdown } from '@/components/ui/markdown';
import { ScreenScroll } from '@/components/ui/screen';
import { SCREEN_EDGE, SPACE, useThemeContext } from '@/components/ui/theme';
import { dailyBody } from '@/domain/reports/dailyBody';
import type { DailyReport } from '@/domain/reports/dailyReport';
import { extractFirstMarkdownImage, getFallbackCover } from '@/domain/reports/journalCover';
import { dayFromLink, reportShortDay } from '@/domain/reports/reportDates';
import { formatMediumDate } from '@/domain/time/dateTexts';
import { readDate, toTimeText } from '@/domain/time/wallTime';
import { useDailyReport } from '@/hooks/reports/useDailyReport';
import { useGoBack } from '@/hooks/shell/useGoBack';
import { Colophon } from '../Colophon';
import { Masthead } from '../Masthead';
import { ReportCover } from '../ReportCover';
import { dailyReportMarkdown } from './dailyReportMarkdown';
import { ShareReportDialog } from './ShareReportDialog';
import { useReportSharing } from './useReportSharing';

/** What the assistant wrote about one day, as a page of a journal. */
export function DailyReportScreen({ date }: { date: string | undefined }) {
  const { t } = useLocalization();
  const day = dayFromLink(date);
  const { report, failure } = useDailyReport(day);
  const goBack = useGoBack();
  if (day && report) return <ReportPage day={day} report={report} />;
  return (
    <>
      <Stack.Screen options={{ title: t('daily_report.title') }} />
      {failure ? (
        <ScreenMessage
          doodle="document"
          title={t('daily_report.error_load_failed')}
          text={t(failure)}
          action={t('daily_report.button_back')}
          onAction={goBack}
        />
      ) : (
        <ListLoading text={t('daily_report.loading')} />
      )}
    </>
  );
}

function ReportPage({ day, report }: { day: string; report: DailyReport }) {
  const { t, locale } = useLocalization();
  const { colors } = useThemeContext();
  const markdown = useMemo(() => dailyReportMarkdown(colors), [colors]);
  const spare = getFallbackCover(day);
  const cover = extractFirstMarkdownImage(report.content) ?? spare;
  const [isChoosing, setIsChoosing] = useState(false);
  const { isSharing, shareCover, copyMarkdown } = useReportSharing(cover, report.content);
  return (
    <>
      <Stack.Screen
        options={{
          title: formatMediumDate(readDate(day), locale),
          headerRight: () => (
            <Header.Button
              icon="share-outline"
              iconFamily="rounded"
              accessibilityLabel={t('daily_report.share_title')}
              disabled={isSharing}
              onPress={() => setIsChoosing(true)}
            >
              {isSharing ? <Spinner color={colors.textSecondary} /> : undefined}
            </Header.Button>
          ),
        }}
      />
      <ScreenScroll showsVerticalScrollIndicator={false}>
        <Masthead name="CORVANTA JOURNAL" date={reportShortDay(day, locale).toLocaleUpperCase(locale)} />
        <ReportCover source={cover} spare={spare} />
        <View style={styles.body}>
          <ChatMarkdown config={markdown}>{preprocessMarkdown(dailyBody(report.content))}</ChatMarkdown>
        </View>
        <Colophon
          text={t('daily_report.generated_at', {
            date: toTimeText(new Date(report.createdAt)).slice(0, 16),
          })}
        />
      </ScreenScroll>
      <ShareReportDialog
        visible={isChoosing}
        onClose={() => setIsChoosing(false)}
        onShareCover={() => {
          setIsChoosing(false);
          void shareCover();
        }}
        onCopy={() => {
          setIsChoosing(false);
          void copyMarkdown();
        }}
      />
    </>
  );
}

const styles = StyleSheet.create({
  body: { paddingHorizontal: SCREEN_EDGE + SPACE.xs, paddingTop: SPACE.xl },
});
