import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Glyph } from '@/components/ui/glyphs';
import { FOCUS_INSIDE, RADIUS, SPACE, TEXT_SIZE, useThemeContext } from '@/components/ui/theme';
import type { Milestone } from '@/domain/goals/milestone';
import { gistOf, type ProjectMemory } from '@/domain/goals/projectMemory';
import { MilestoneRow } from './MilestoneRow';

interface Props {
  memory: ProjectMemory | undefined;
  milestones: readonly Milestone[];
  /** The project's colour. */
  accentColor: string;
  onOpen: () => void;
}

/** The gist of what the assistant makes of a project, with its milestones; nothing while there is neither. */
export function ProjectMemoryCard({ memory, milestones, accentColor, onOpen }: Props) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const { progress, blockers, question } = gistOf(memory ?? {});
  const hasWords = !!progress || blockers.length > 0 || !!question;
  if (!hasWords && milestones.length === 0) return null;
  return (
    <View>
      <Pressable role="button" onPress={onOpen} style={styles.header}>
        <Text style={[styles.title, { color: colors.text }]}>{t('projects.view_memory')}</Text>
        <Text style={[styles.all, { color: colors.textSecondary }]}>{t('projects.view_all')}</Text>
        <Glyph family="rounded" name="chevron-forward" size={14} color={colors.textSecondary} />
      </Pressable>
      <Pressable
        role="button"
        onPress={onOpen}
        style={({ pressed }) => [
          styles.card,
          { backgroundColor: colors.card.background },
          pressed && { opacity: 0.8 },
        ]}
      >
        {progress ? (
          <Text numberOfLines={3} style={[styles.text, { color: colors.text }]}>
            {progress}
          </Text>
        ) : null}
        {blockers.map((blocker) => (
          <Labelled key={blocker} label={t('projects.memory_blocker')} text={blocker} />
        ))}
        {question ? <Labelled label={t('projects.memory_open_question')} text={question} /> : null}
        {milestones.length > 0 ? (
          <View style={[styles.milestones, hasWords && [styles.apart, { borderTopColor: colors.divider }]]}>
            <Text style={[styles.label, { color: colors.textSecondary }]}>
              {t('projects.milestones_title')}
            </Text>
            {milestones.map((milestone) => (
              <MilestoneRow
                key={milestone.clientId ?? milestone.id}
                milestone={milestone}
                accentColor={accentColor}
              />
            ))}
          </View>
        ) : null}
      </Pressable>
    </View>
  );
}

function Labelled({ label, text }: { label: string; text: string }) {
  const { colors } = useThemeContext();
  return (
    <View style={styles.labelled}>
      <Text style={[styles.label, styles.side, { color: colors.textSecondary }]}>{label}</Text>
      <Text numberOfLines={2} style={[styles.text, styles.fill, { color: colors.text }]}>
        {text}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 2,
    minHeight: 44,
    marginBottom: SPACE.xs,
    ...FOCUS_INSIDE,
  },
  title: { flex: 1, fontSize: TEXT_SIZE.title, fontWeight: '700' },
  all: { fontSize: TEXT_SIZE.small, fontWeight: '500' },
  card: { gap: SPACE.m, padding: SPACE.l, borderRadius: RADIUS.card, ...FOCUS_INSIDE },
  text: { fontSize: TEXT_SIZE.body, lineHeight: 21 },
  fill: { flex: 1, minWidth: 0 },
  labelled: { flexDirection: 'row', gap: SPACE.m },
  label: { fontSize: TEXT_SIZE.tiny, lineHeight: 21, fontWeight: '600' },
  side: { minWidth: 44, maxWidth: 96 },
  milestones: { gap: SPACE.s },
  apart: { paddingTop: SPACE.m, borderTopWidth: StyleSheet.hairlineWidth },
});
