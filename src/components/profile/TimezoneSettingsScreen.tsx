import { FlashList } from '@shopify/flash-list';
import { Stack } from 'expo-router';
import { memo, useMemo, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { SearchField } from '@/components/ui/form';
import { HeaderSaveButton } from '@/components/ui/header';
import { useKeyedList } from '@/components/ui/list';
import { useScrollEnd } from '@/components/ui/screen';
import { SettingsFootnote, SettingsOption, settingsScreenStyles } from '@/components/ui/settings';
import { RADIUS, SCREEN_EDGE, SPACE, useThemeContext } from '@/components/ui/theme';
import { isSameZone } from '@/domain/time/timezones';
import { type ZoneLine, zoneLines, zonesIn } from '@/domain/time/zoneList';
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
    save: useSetTimezone(),
    section: 'timezone',
    describe: (_, isInAccount) => (isInAccount ? t('timezone.save_success_desc') : undefined),
  });
  // Their offsets cost much, so not at each letter.
  const zones = useMemo(() => zonesIn(t), [t]);
  const list = useKeyedList(zoneLines(zones, search), keyOf);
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

const Line = memo(function Line({ line, picked, onPick }: LineProps) {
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
  const { zone, isFirst, isLast } = line;
  const card = { backgroundColor: colors.card.background };
  return (
    <View style={[styles.zone, card, isFirst && styles.first, isLast && styles.last]}>
      <SettingsOption
        label={zone.name}
        description={zone.description}
        isPicked={isSameZone(zone.id, picked)}
        last={isLast}
        onPress={() => onPick(zone.id)}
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
