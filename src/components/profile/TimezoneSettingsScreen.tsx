import { FlashList } from '@shopify/flash-list';
import { Stack } from 'expo-router';
import { memo, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { SearchField } from '@/components/ui/form';
import { HeaderSaveButton } from '@/components/ui/header';
import { useKeyedList } from '@/components/ui/list';
import { useScrollEnd } from '@/components/ui/screen';
import { SettingsFootnote, SettingsOption, settingsScreenStyles } from '@/components/ui/settings';
import { RADIUS, SCREEN_EDGE, SPACE, useThemeContext } from '@/components/ui/theme';
import { isSameZone } from '@/domain/time/timezones';
import { type ZoneLine, zoneLines } from '@/domain/time/zoneList';
import { zoneDescription, zoneName } from '@/domain/time/zoneTexts';
import { useSetTimezone, useTimezone } from '@/store/shell/settings';
import { useSavedChoice } from './useSavedChoice';

/** Chooses the user's time zone, by which their days are cut and their reminders come. */
export function TimezoneSettingsScreen() {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const scrollEnd = useScrollEnd();
  const [search, setSearch] = useState('');
  const { picked, canSave, pick, save } = useSavedChoice({
    stored: useTimezone(),
    isSame: isSameZone,
    keepsPick: true,
    save: useSetTimezone(),
    section: 'timezone',
    describe: (_, isInAccount) => (isInAccount ? t('timezone.save_success_desc') : undefined),
  });
  const list = useKeyedList(zoneLines(search, t), keyOf);
  return (
    <View style={[styles.screen, { backgroundColor: colors.background }]}>
      <Stack.Screen
        options={{
          headerRight: () => <HeaderSaveButton loading={false} disabled={!canSave} onPress={save} />,
        }}
      />
      <View style={styles.search}>
        <SearchField value={search} placeholder={t('timezone.search_placeholder')} onChange={setSearch} />
      </View>
      <View role="radiogroup" aria-label={t('profile.menu_timezone')} style={styles.screen}>
        <FlashList
          {...list}
          extraData={picked}
          getItemType={kindOf}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={{ paddingBottom: scrollEnd }}
          ListFooterComponent={<SettingsFootnote text={t('timezone.settings_description')} />}
          renderItem={({ item }) => <Line line={item} picked={picked || 'Asia/Shanghai'} onPick={pick} />}
        />
      </View>
    </View>
  );
}

const keyOf = ({ key }: ZoneLine) => key;
const kindOf = ({ kind }: ZoneLine) => kind;

interface LineProps {
  line: ZoneLine;
  picked: string;
  onPick: (zone: string) => void;
}

/** It works out its offset when it comes into sight. */
const Line = memo(function Line({ line, picked, onPick }: LineProps) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  if (line.kind === 'region') {
    return (
      <Text
        role="heading"
        style={[settingsScreenStyles.sectionTitle, styles.region, { color: colors.textSecondary }]}
      >
        {line.title}
      </Text>
    );
  }
  const { key: zone, isFirst, isLast } = line;
  const card = { backgroundColor: colors.card.background };
  return (
    <View style={[styles.zone, card, isFirst && styles.first, isLast && styles.last]}>
      <SettingsOption
        label={zoneName(zone, t)}
        description={zoneDescription(zone, t)}
        isPicked={isSameZone(zone, picked)}
        last={isLast}
        onPress={() => onPick(zone)}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  screen: { flex: 1 },
  search: { flexDirection: 'row', paddingHorizontal: SCREEN_EDGE, paddingVertical: SPACE.s },
  region: { marginTop: SPACE.l, marginLeft: 20 },
  zone: { marginHorizontal: SCREEN_EDGE, overflow: 'hidden' },
  first: { borderTopLeftRadius: RADIUS.card, borderTopRightRadius: RADIUS.card },
  last: { borderBottomLeftRadius: RADIUS.card, borderBottomRightRadius: RADIUS.card },
});
