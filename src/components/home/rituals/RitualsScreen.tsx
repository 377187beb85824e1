import { Stack, useFocusEffect, useRouter } from 'expo-router';
import { useCallback, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { showAlert } from '@/components/ui/dialogs';
import { Glyph } from '@/components/ui/glyphs';
import { AddButton } from '@/components/ui/header';
import { ScreenScroll } from '@/components/ui/screen';
import { RADIUS, SCREEN_EDGE, SPACE, TEXT_SIZE, useThemeContext, withAlpha } from '@/components/ui/theme';
import { useFreshPreferences } from '@/hooks/account/useFreshPreferences';
import { useCompanionFields } from '@/hooks/companion/useCompanionFields';
import { useRitualsStore } from '@/store/home/rituals';
import { loadRituals, rituals } from '@/sync/home/rituals';
import { OwnRituals } from './OwnRituals';
import { PresetCards } from './PresetCards';

/** All that the assistant does by itself at agreed times. */
export function RitualsScreen() {
  const router = useRouter();
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const name = useCompanionFields().companionName || 'Corvanta AI';
  const own = rituals.useRecords();
  const isKnown = rituals.useStore((state) => state.isKnown);
  const [wasAsked, setWasAsked] = useState(false);
  const most = useRitualsStore((state) => state.mostRituals);
  useFreshPreferences();
  useFocusEffect(
    useCallback(() => {
      // What the device holds stays on screen.
      loadRituals()
        .catch(() => undefined)
        .then(() => setWasAsked(true));
    }, []),
  );

  const add = () => {
    if (most === null || own.length < most) router.push('/ritual-form');
    else {
      const close = { text: t('rituals.cancel'), style: 'cancel' as const };
      const message = t('rituals.quota_reached_message', { max: String(most) });
      showAlert(t('rituals.quota_reached_title'), message, [close]);
    }
  };

  const quiet = { color: colors.textSecondary };
  return (
    <>
      <Stack.Screen
        options={{
          headerRight: () => <AddButton onPress={add} accessibilityLabel={t('rituals.form.new_title')} />,
        }}
      />
      <ScreenScroll contentContainerStyle={styles.content}>
        <Text style={[styles.text, quiet]}>{t('rituals.description', { name })}</Text>
        <PresetCards />
        <View style={styles.heading}>
          <Text role="heading" style={[styles.headingText, quiet]}>
            {t('rituals.custom_section')}
          </Text>
          {most ? (
            <Text style={[styles.headingText, quiet]}>
              {own.length}/{most}
            </Text>
          ) : null}
        </View>
        {isKnown || wasAsked || own.length > 0 ? <OwnRituals rituals={own} name={name} onAdd={add} /> : null}
        <View style={[styles.hint, { backgroundColor: withAlpha(colors.text, 0x0a) }]}>
          <Glyph family="rounded" name="chatbubbles-outline" size={20} color={colors.textSecondary} />
          <Text style={[styles.text, styles.hintText, quiet]}>
            {t('rituals.checkin.edit_hint', { name })}
          </Text>
        </View>
      </ScreenScroll>
    </>
  );
}

const styles = StyleSheet.create({
  content: { gap: SPACE.m, paddingHorizontal: SCREEN_EDGE, paddingTop: SPACE.s },
  text: { fontSize: TEXT_SIZE.body, lineHeight: 22 },
  heading: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    marginTop: SPACE.m,
    marginHorizontal: SPACE.xs,
  },
  headingText: { fontSize: TEXT_SIZE.small, fontWeight: '600', textTransform: 'uppercase' },
  hint: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACE.m,
    marginTop: SPACE.s,
    padding: SPACE.l,
    borderRadius: RADIUS.card,
  },
  hintText: { flex: 1 },
});
