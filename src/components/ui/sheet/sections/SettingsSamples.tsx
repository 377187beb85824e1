import { Text, View } from 'react-native';
import { Spinner } from '@/components/shell/Spinner';
import {
  SettingsChevron,
  SettingsRow,
  SettingsSection,
  settingsScreenStyles,
} from '@/components/ui/settings';
import { useThemeContext } from '@/components/ui/theme';
import { useToast } from '@/components/ui/toast';
import { SampleGroup } from '../Sample';

export function SettingsSamples() {
  const { colors } = useThemeContext();
  const { showInfo } = useToast();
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
      </SettingsSection>
    </SampleGroup>
  );
}
