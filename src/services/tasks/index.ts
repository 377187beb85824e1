export * from './breakdownApi';
export * from './recurrenceTemplateApi';
export { statsStorage, type TaskHeatmap } from './statsStorage';
export * from './taskApi';
export * from './taskStatsApi';
