import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { ConfirmDialog } from '@/components/ui/dialogs';
import { DeleteButton } from '@/components/ui/form';
import { Glyph } from '@/components/ui/glyphs';
import { RADIUS, SCREEN_EDGE, SPACE, TEXT_SIZE, useThemeContext } from '@/components/ui/theme';
import { isOpenProject, type Project } from '@/domain/goals/project';
import type { usePlanningForm } from '@/hooks/goals/usePlanningForm';
import { projects } from '@/sync/goals/projects';

interface Props {
  project: Project;
  form: Pick<ReturnType<typeof usePlanningForm>, 'run' | 'isSaving'>;
  /** Leaves the form, and the project's page under it. */
  onGone: () => void;
}

/** Puts a project away, or deletes it. */
export function ProjectFormActions({ project, form: { run, isSaving }, onGone }: Props) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const [asked, setAsked] = useState<'archive' | 'delete' | null>(null);
  const isDeletion = asked === 'delete';
  const confirm = () => {
    setAsked(null);
    if (isDeletion) void run(() => projects.remove(project.id), 'projects.alert_delete_failed', onGone);
    else
      void run(
        () => projects.update(project.id, { status: 'COMPLETED' }),
        'projects.alert_status_failed',
        onGone,
      );
  };
  return (
    <View style={styles.actions}>
      {isOpenProject(project) ? (
        <Pressable
          role="button"
          disabled={isSaving}
          onPress={() => setAsked('archive')}
          style={({ pressed }) => [
            styles.archive,
            { backgroundColor: colors.card.background },
            pressed && { opacity: 0.7 },
            isSaving && { opacity: 0.6 },
          ]}
        >
          <Glyph family="rounded" name="archive-outline" size={18} color={colors.text} />
          <Text style={[styles.text, { color: colors.text }]}>{t('projects.archive')}</Text>
        </Pressable>
      ) : null}
      <DeleteButton text={t('projects.delete')} disabled={isSaving} onPress={() => setAsked('delete')} />
      <ConfirmDialog
        visible={asked !== null}
        type={isDeletion ? 'danger' : 'default'}
        title={t(isDeletion ? 'projects.delete' : 'projects.archive')}
        message={t(isDeletion ? 'projects.delete_confirm' : 'projects.archive_confirm')}
        confirmText={t(isDeletion ? 'projects.delete' : 'projects.archive')}
        cancelText={t('projects.cancel')}
        onConfirm={confirm}
        onCancel={() => setAsked(null)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  actions: { marginTop: SPACE.xl, marginHorizontal: SCREEN_EDGE },
  archive: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACE.s,
    minHeight: 52,
    padding: SPACE.m,
    borderRadius: RADIUS.card,
  },
  text: { flexShrink: 1, fontSize: TEXT_SIZE.field, fontWeight: '600' },
});
