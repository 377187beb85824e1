import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { ScreenMessage } from '@/components/shell/ScreenMessage';
import { Spinner } from '@/components/shell/Spinner';
import { PillButton } from '@/components/ui/dialogs';
import { PullToRefresh } from '@/components/ui/list';
import { useScrollEnd } from '@/components/ui/screen';
import { SCREEN_EDGE, SPACE, useThemeContext } from '@/components/ui/theme';
import { historyPage } from '@/domain/focus/historyPage';
import { useFocusHistory } from '@/hooks/focus/useFocusHistory';
import { updateFocusHistoryRecordLocalFirst } from '@/sync/focus/focusRecordEdit';
import { FocusHistoryTimeline } from './FocusHistoryTimeline';
import { type FocusOrder, FocusOrderPicker } from './FocusOrderPicker';

const PAGE = 10;

/** Every session there has been, among the notes on what was done. */
export function FocusHistoryScreen() {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const { records: all, comments, state, retry, refreshing, refresh } = useFocusHistory();
  const [page, setPage] = useState<{ order: FocusOrder; count: number }>({
    order: 'finishedAt',
    count: PAGE,
  });
  const { records, notes, hasMore } = historyPage(all, comments, page);
  const isEmpty = records.length === 0 && notes.length === 0;
  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      refreshControl={<PullToRefresh refreshing={refreshing} onRefresh={refresh} />}
      style={{ backgroundColor: colors.background }}
      contentContainerStyle={[styles.content, { paddingBottom: useScrollEnd() }]}
    >
      <FocusOrderPicker value={page.order} onChange={(order) => setPage({ order, count: PAGE })} />
      {state === 'loading' ? <Spinner size="small" color={colors.text} style={styles.instead} /> : null}
      {state === 'failed' ? (
        <ScreenMessage
          doodle="alert"
          text={t('focus.history.load_failed')}
          action={t('focus.history.retry')}
          onAction={retry}
        />
      ) : null}
      {state === 'ready' && isEmpty ? (
        <ScreenMessage doodle="hourglass" text={t('focus.history.empty')} />
      ) : null}
      {state === 'ready' && !isEmpty ? (
        <>
          <FocusHistoryTimeline
            records={records}
            comments={notes}
            showTaskTitle
            onSaveRecord={updateFocusHistoryRecordLocalFirst}
          />
          {hasMore ? (
            <PillButton
              kind="secondary"
              text={t('focus.history.load_more')}
              onPress={() => setPage({ ...page, count: page.count + PAGE })}
            />
          ) : null}
        </>
      ) : null}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  content: { gap: SPACE.l, padding: SCREEN_EDGE },
  instead: { paddingVertical: 40 },
});
