export { SettingsFootnote } from './SettingsFootnote';
export { SettingsOption } from './SettingsOption';
export { SettingsChevron, SettingsRow, type SettingsRowProps } from './SettingsRow';
export { SettingsSection } from './SettingsSection';
export { settingsScreenStyles } from './settingsScreenStyles';
