export { SettingsChevron, SettingsRow, type SettingsRowProps } from './SettingsRow';
export { SettingsSection } from './SettingsSection';
export { settingsScreenStyles } from './settingsScreenStyles';
