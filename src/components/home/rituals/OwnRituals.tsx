import { useRouter } from 'expo-router';
import { Pressable, StyleSheet, Text } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Glyph } from '@/components/ui/glyphs';
import { RADIUS, SPACE, TEXT_SIZE, useThemeContext, withAlpha } from '@/components/ui/theme';
import { useToast } from '@/components/ui/toast';
import type { Ritual } from '@/domain/home/ritual';
import { useSavingSwitches } from '@/hooks/shell/useSavingSwitches';
import { failureText } from '@/services/failureText';
import { updateRitual } from '@/sync/home/rituals';
import { RitualCard } from './RitualCard';
import { formatRitualSchedule } from './ritualWords';

interface Props {
  rituals: Ritual[];
  /** The companion's. */
  name: string;
  onAdd: () => void;
}

/** The rituals that the user wrote, or an invitation to write one. */
export function OwnRituals({ rituals, name, onAdd }: Props) {
  const router = useRouter();
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const { showError } = useToast();
  const switches = useSavingSwitches<string>((error) =>
    showError(t('rituals.toggle_failed'), failureText(error)),
  );
  if (rituals.length === 0) {
    return (
      <Pressable
        role="button"
        onPress={onAdd}
        style={({ pressed }) => [
          styles.invitation,
          { borderColor: withAlpha(colors.text, 0x33) },
          pressed && { opacity: 0.6 },
        ]}
      >
        <Glyph family="rounded" name="add-circle-outline" size={24} color={colors.textSecondary} />
        <Text style={[styles.text, { color: colors.textSecondary }]}>
          {t('rituals.empty_custom', { name })}
        </Text>
      </Pressable>
    );
  }
  return rituals.map((ritual) => {
    const key = String(ritual.id);
    return (
      <RitualCard
        key={key}
        icon="sparkles-outline"
        title={ritual.title}
        schedule={formatRitualSchedule(t, ritual)}
        isOn={switches.isOn(key, ritual.enabled)}
        disabled={switches.isSaving(key)}
        onToggle={(enabled) => switches.turn(key, enabled, () => updateRitual(ritual.id, { enabled }))}
        onPress={() => router.push({ pathname: '/ritual-form', params: { id: key } })}
      />
    );
  });
}

const styles = StyleSheet.create({
  invitation: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACE.m,
    padding: SPACE.l,
    borderWidth: 1.5,
    borderStyle: 'dashed',
    borderRadius: RADIUS.card,
  },
  text: { flex: 1, fontSize: TEXT_SIZE.body, lineHeight: 22 },
});
