import { useRouter } from 'expo-router';
import { StyleSheet, Text, View } from 'react-native';
import { EditableInfoItem } from '@/components/account/info/EditableInfoItem';
import { InfoRow, InfoValue } from '@/components/account/info/InfoRow';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { ScreenScroll } from '@/components/ui/screen';
import { SettingsChevron, SettingsFootnote } from '@/components/ui/settings';
import { RADIUS, SCREEN_EDGE, SPACE, useThemeContext } from '@/components/ui/theme';
import { COMPANION_NAME_MAX_LENGTH, DEFAULT_COMPANION_NAME } from '@/domain/companion/companion';
import { useLookUpload } from '@/hooks/companion/useLookUpload';
import { useNameEdit } from '@/hooks/companion/useNameEdit';
import { refreshUser } from '@/services/auth/refreshUser';
import { useAuthStore } from '@/store/account/auth';
import { LookButton } from './LookButton';

/** The companion's page: its look, its name and the way to its personality. */
export function AiProfileScreen() {
  const router = useRouter();
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const name = useNameEdit();
  const personality = useAuthStore(({ user }) => user?.companionPersonality?.trim());
  const { upload, ...look } = useLookUpload(refreshUser);
  const shownName = name.stored || DEFAULT_COMPANION_NAME;
  return (
    <ScreenScroll contentContainerStyle={styles.content}>
      <LookButton {...look} onPress={() => void upload()} />
      <Text role="heading" style={[styles.name, { color: colors.text }]}>
        {shownName}
      </Text>
      <View style={[styles.card, { backgroundColor: colors.card.background }]}>
        <EditableInfoItem
          label={t('companion.ai_profile.name_label')}
          value={shownName}
          placeholder={t('companion.ai_profile.name_placeholder')}
          maxLength={COMPANION_NAME_MAX_LENGTH}
          editValue={name.text}
          isSaving={name.isSaving}
          onPress={name.start}
          onChangeText={name.setText}
          onSave={() => void name.save()}
          onCancel={name.cancel}
        />
        <InfoRow
          last
          label={t('companion.personality.entry')}
          onPress={() => router.push('/companion-personality')}
        >
          <InfoValue>{personality || t('companion.personality.default')}</InfoValue>
          <SettingsChevron />
        </InfoRow>
      </View>
      <SettingsFootnote text={t('companion.ai_profile.name_hint')} />
    </ScreenScroll>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: SCREEN_EDGE, paddingTop: SPACE.l },
  name: { marginTop: SPACE.m, marginBottom: SPACE.xl, fontSize: 22, fontWeight: '700', textAlign: 'center' },
  card: { borderRadius: RADIUS.card, overflow: 'hidden' },
});
