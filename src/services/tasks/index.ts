export * from './breakdownApi';
export * from './recurrenceTemplateApi';
export { statsStorage } from './statsStorage';
export * from './taskApi';
export * from './taskStatsApi';
