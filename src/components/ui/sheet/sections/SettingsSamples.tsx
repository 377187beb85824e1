/*
 * Shows the settings rows in their variants: with a hint, with custom content on the right,
 * disabled, with a switch, and as one choice of several. Rows that open something just raise a
 * toast. The switch and the choice are controlled, so their state lives here and comes back to
 * them as props.
 */
import { useState } from 'react';
import { Text, View } from 'react-native';
import { Spinner } from '@/components/shell/Spinner';
import {
  SettingsChevron,
  SettingsFootnote,
  SettingsOption,
  SettingsRow,
  SettingsSection,
  SettingsSwitchRow,
  settingsScreenStyles,
} from '@/components/ui/settings';
import { useThemeContext } from '@/components/ui/theme';
import { useToast } from '@/components/ui/toast';
import { SampleGroup } from '../Sample';

export function SettingsSamples() {
  const { colors } = useThemeContext();
  const { showInfo } = useToast();
  // SettingsSwitchRow gets both the value and the setter, so the switch shows what is held here.
  const [isQuiet, setIsQuiet] = useState(true);
  // Holds the label of the picked option, and the same string is the key and the text of its row.
  // Comparing it with each name lets exactly one option be picked, as a radio group requires. A
  // start value outside the list would leave none picked.
  const [pace, setPace] = useState('Slow');
  // The one handler for the rows that can be pressed. The version row gets none, which shows a row
  // that merely informs, and the row that checks for updates gets it together with disabled.
  const open = () => showInfo('Opened');
  return (
    <SampleGroup title="Settings rows" from="@/components/ui/settings">
      <SettingsSection title="General">
        <SettingsRow icon="language-outline" label="Language" hint="English" onPress={open} />
        <SettingsRow
          icon="time-outline"
          label="Time zone"
          hint="America/Argentina/Buenos Aires"
          onPress={open}
        />
        <SettingsRow icon="information-circle-outline" label="Version" hint="1.21.0" />
        <SettingsRow
          icon="notifications-outline"
          label="Notifications"
          onPress={open}
          right={
            <View style={settingsScreenStyles.rowRight}>
              <View style={[settingsScreenStyles.statusDot, { backgroundColor: colors.status.success }]} />
              <Text style={[settingsScreenStyles.rowHint, { color: colors.textSecondary }]}>On</Text>
              <SettingsChevron />
            </View>
          }
        />
        <SettingsRow
          icon="cloud-download-outline"
          label="Checking for updates"
          disabled
          onPress={open}
          right={<Spinner size="small" color={colors.textSecondary} />}
        />
        <SettingsSwitchRow icon="moon-outline" label="Quiet at night" value={isQuiet} onChange={setIsQuiet} />
      </SettingsSection>
      <View role="radiogroup" aria-label="Pace">
        <SettingsSection title="One of several">
          {['Slow', 'Fast'].map((name) => (
            <SettingsOption
              key={name}
              icon="walk-outline"
              label={name}
              description="What it means"
              isPicked={name === pace}
              onPress={() => setPace(name)}
            />
          ))}
        </SettingsSection>
      </View>
      <SettingsFootnote text="What has to be said of the card above." />
    </SampleGroup>
  );
}
