export * from './calendarDays';
export * from './convertTime';
export * from './dateTexts';
export * from './dayStart';
export * from './overdue';
export { runningTime } from './runningTime';
export * from './timeLabels';
export { getDeviceTimezone, getUserTimezone, readUserTimezoneFrom } from './userTimezone';
export { normalizeTime, toDayKey, toTimeText } from './wallTime';
