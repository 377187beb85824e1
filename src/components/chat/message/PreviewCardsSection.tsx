import type { ChatMessageMetadata } from '@/domain/chat/chatMetadata';
import { BatchCards } from './BatchCards';
import { CardSlot } from './CardSlot';
import {
  AINotebookSnapshotPreviewCard,
  DailyReportPreviewCard,
  FocusPreviewCard,
  FocusTargetPreviewCard,
  RoutineFlowPreviewCard,
  WeeklyReportPreviewCard,
} from './cards';
import { SingleCards } from './SingleCards';
import type { CardHandlers, CardVisibility } from './types';

interface PreviewCardsSectionProps {
  metadata?: ChatMessageMetadata;
  visibility: CardVisibility;
  handlers: CardHandlers;
}

/** The cards of what the assistant did, always in this order. */
export function PreviewCardsSection({ metadata, visibility, handlers }: PreviewCardsSectionProps) {
  if (!metadata) return null;
  const { reportId = '', reportDate = '', weekStart = '', snapshotId = '', flowDate = '' } = metadata;
  return (
    <>
      <SingleCards metadata={metadata} visibility={visibility} handlers={handlers} />
      <BatchCards metadata={metadata} visibility={visibility} handlers={handlers} />
      {visibility.shouldShowDailyReportCard ? (
        <CardSlot name="dailyReport" key={`daily-report-${reportId}`}>
          <DailyReportPreviewCard reportId={reportId} reportDate={reportDate} coverUrl={metadata.coverUrl} />
        </CardSlot>
      ) : null}
      {visibility.shouldShowWeeklyReportCard ? (
        <CardSlot name="weeklyReport" key={`weekly-report-${reportId}-${weekStart}`}>
          <WeeklyReportPreviewCard reportId={reportId} weekStart={weekStart} />
        </CardSlot>
      ) : null}
      {visibility.shouldShowAINotebookSnapshotCard ? (
        <CardSlot name="snapshot" key={`ai-notebook-snapshot-${snapshotId}-${weekStart}`}>
          <AINotebookSnapshotPreviewCard snapshotId={snapshotId} weekStart={weekStart} />
        </CardSlot>
      ) : null}
      {visibility.shouldShowRoutineFlowCard ? (
        <CardSlot name="routine" key={`routine-flow-${flowDate}`}>
          <RoutineFlowPreviewCard flowDate={flowDate} onPress={handlers.handleRoutineFlowPress} />
        </CardSlot>
      ) : null}
      {visibility.shouldShowFocusCard ? (
        <CardSlot name="focus" key={`focus-${metadata.focusSessionId}`}>
          <FocusPreviewCard
            sessionId={Number(metadata.focusSessionId)}
            mode={metadata.focusMode === 'countup' ? 'countup' : 'focus'}
            durationMinutes={metadata.focusDurationMinutes}
            onPress={handlers.handleFocusPress}
          />
        </CardSlot>
      ) : null}
      {visibility.shouldShowFocusTargetCard ? (
        <CardSlot name="focusTarget" key="focus-target">
          <FocusTargetPreviewCard />
        </CardSlot>
      ) : null}
    </>
  );
}
