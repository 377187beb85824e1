export * from './calendarDays';
export * from './convertTime';
export * from './dateTexts';
export * from './dayStart';
export * from './overdue';
export * from './timeLabels';
export { getDeviceTimezone, getUserTimezone, readUserTimezoneFrom } from './userTimezone';
export { normalizeTime, toDayKey, toTimeText } from './wallTime';
