export { SettingsFootnote } from './SettingsFootnote';
export { SettingsOption } from './SettingsOption';
export { SettingsChevron, SettingsRow } from './SettingsRow';
export { SettingsSection } from './SettingsSection';
export { SettingsSwitch } from './SettingsSwitch';
export { SettingsSwitchRow } from './SettingsSwitchRow';
export { settingsScreenStyles } from './settingsScreenStyles';
