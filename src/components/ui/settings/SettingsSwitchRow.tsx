/*
 * Joins a settings row to a switch, so that one label is both the text people see and the name a
 * screen reader gives the switch.
 */
import type { ComponentProps } from 'react';
import { SettingsRow, type SettingsRowProps } from './SettingsRow';
import { SettingsSwitch } from './SettingsSwitch';

type Props = Pick<SettingsRowProps, 'icon' | 'label' | 'description' | 'last'> &
  ComponentProps<typeof SettingsSwitch>;

/** A setting that is on or off. */
export function SettingsSwitchRow({ value, disabled, onChange, ...row }: Props) {
  // Read from row instead of being taken out in the parameters, so that the spread below still
  // carries the label to SettingsRow.
  const { label } = row;
  return <SettingsRow {...row} right={<SettingsSwitch {...{ label, value, disabled, onChange }} />} />;
}
