export * from './calendarDays';
export * from './convertTime';
export * from './dateTexts';
export * from './dayStart';
export { runningTime } from './runningTime';
export * from './timeLabels';
export { getTimezoneOffset, TIMEZONE_OPTIONS } from './timezones';
export { getDeviceTimezone, getUserTimezone, readUserTimezoneFrom } from './userTimezone';
export { normalizeTime, toDayKey } from './wallTime';
