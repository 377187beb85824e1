import { StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import type { RoundedGlyph } from '@/components/ui/glyphs';
import { ScreenScroll } from '@/components/ui/screen';
import { SettingsFootnote, SettingsOption, SettingsSection } from '@/components/ui/settings';
import { Slider } from '@/components/ui/slider';
import { SPACE, TEXT_SIZE, useThemeContext, withAlpha } from '@/components/ui/theme';
import { useToast } from '@/components/ui/toast';
import type { LaunchTab } from '@/domain/shell/launchTab';
import {
  useLaunchTab,
  useSetLaunchTab,
  useSetShakeSensitivity,
  useShakeSensitivity,
} from '@/store/shell/settings';

const TABS: readonly { id: LaunchTab; icon: RoundedGlyph }[] = [
  { id: 'home', icon: 'home-outline' },
  { id: 'chat', icon: 'chatbubble-outline' },
  { id: 'tasks', icon: 'list-outline' },
  { id: 'focus', icon: 'timer-outline' },
];

const LEVELS = ['off', 'low', 'medium', 'high'] as const;

/** Where the app opens, and how easily a shake leads to its simplest screen. Each touch counts at once. */
export function LaunchPageSettingsScreen() {
  const { t } = useLocalization();
  const { showSuccess, showError } = useToast();
  const launchTab = useLaunchTab();
  const setLaunchTab = useSetLaunchTab();
  const choose = async (id: LaunchTab) => {
    if (id === launchTab) return;
    const result = await setLaunchTab(id);
    if (result === 'failed') showError(t('errors.api.save_failed'));
    else showSuccess(t('launchPage.save_success'), t('launchPage.save_success_desc'));
  };
  return (
    <ScreenScroll>
      <View role="radiogroup" aria-label={t('launchPage.title')}>
        <SettingsSection>
          {TABS.map(({ id, icon }) => (
            <SettingsOption
              key={id}
              icon={icon}
              label={t(`launchPage.${id}`)}
              isPicked={id === launchTab}
              onPress={() => void choose(id)}
            />
          ))}
        </SettingsSection>
      </View>
      <SettingsFootnote text={t('launchPage.description')} />
      <SettingsSection title={t('launchPage.shake_sensitivity_title')}>
        <ShakeLevel />
      </SettingsSection>
      <SettingsFootnote text={t('launchPage.shake_sensitivity_description')} />
    </ScreenScroll>
  );
}

function ShakeLevel() {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const current = useShakeSensitivity();
  const setLevel = useSetShakeSensitivity();
  const long = t(`launchPage.shake_sensitivity_${current}`);
  const change = (place: number) => {
    const level = LEVELS[Math.round(place)];
    if (level && level !== current) setLevel(level);
  };
  return (
    <View style={styles.shake}>
      <Text style={[styles.level, { color: colors.text }]}>{long}</Text>
      <Slider
        label={t('launchPage.shake_sensitivity_title')}
        valueText={long}
        value={LEVELS.indexOf(current)}
        min={0}
        max={LEVELS.length - 1}
        step={1}
        filledColor={current === 'off' ? withAlpha(colors.text, 0x1a) : undefined}
        onChange={change}
      />
      <View aria-hidden importantForAccessibility="no-hide-descendants" style={styles.ticks}>
        {LEVELS.map((level) => (
          <Text
            key={level}
            style={[
              styles.tick,
              { color: colors.textSecondary },
              level === current && [styles.now, { color: colors.text }],
            ]}
          >
            {t(`launchPage.shake_sensitivity_${level}_short`)}
          </Text>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  shake: { padding: SPACE.l },
  level: { fontSize: TEXT_SIZE.body, fontWeight: '600' },
  ticks: { flexDirection: 'row', justifyContent: 'space-between' },
  tick: { fontSize: TEXT_SIZE.tiny },
  now: { fontWeight: '600' },
});
