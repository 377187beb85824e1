/**
 * What the assistant did shows as cards under its reply; `domain/chat/cardVisibility` says which. Each is a `CardFrame`
 * around a `CardRow`, and one for many results a `BatchCard`. `/design-sheet` shows them all, so a new look gets its
 * line in `cardLooks`.
 */

export { AINotebookSnapshotPreviewCard } from './AINotebookSnapshotPreviewCard';
export { BatchCabinetPreviewCardComponent } from './BatchCabinetPreviewCardComponent';
export { BatchConsumePreviewCardComponent } from './BatchConsumePreviewCardComponent';
export { BatchFridgePreviewCardComponent } from './BatchFridgePreviewCardComponent';
export { BatchTasksPreviewCardComponent } from './BatchTasksPreviewCardComponent';
export { CabinetPreviewCard } from './CabinetPreviewCard';
export { CardFrame } from './CardFrame';
export { CardRow } from './CardRow';
export { DailyReportPreviewCard } from './DailyReportPreviewCard';
export { FocusPreviewCard } from './FocusPreviewCard';
export { FocusTargetPreviewCard } from './FocusTargetPreviewCard';
export { FridgePreviewCard } from './FridgePreviewCard';
export { HabitPreviewCard } from './HabitPreviewCard';
export { PagePreviewCard } from './PagePreviewCard';
export { PlanPreviewCard } from './PlanPreviewCard';
export { RecurringTaskPreviewCard } from './RecurringTaskPreviewCard';
export { RoutineFlowPreviewCard } from './RoutineFlowPreviewCard';
export { SubscriptionPreviewCard } from './SubscriptionPreviewCard';
export { TaskDecompositionPreviewCard } from './TaskDecompositionPreviewCard';
export { TaskPreviewCard } from './TaskPreviewCard';
export { useCardPress } from './useCardPress';
export { WeatherPreviewCard } from './WeatherPreviewCard';
export { WeeklyReportPreviewCard } from './WeeklyReportPreviewCard';
