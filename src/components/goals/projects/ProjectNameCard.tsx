import { Pressable, StyleSheet, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { FormSection, useFormColors } from '@/components/ui/form';
import { EditIcon } from '@/components/ui/header';
import { SPACE, useThemeContext } from '@/components/ui/theme';
import type { ProjectInput } from '@/domain/goals/project';
import { TitleField } from '../form/TitleField';
import { ProjectBadge } from './ProjectBadge';

interface Props {
  project: Pick<ProjectInput, 'title' | 'icon' | 'color'>;
  autoFocus: boolean;
  onChangeTitle: (title: string) => void;
  onPickIcon: () => void;
}

/** A project's face and its name. */
export function ProjectNameCard({ project, autoFocus, onChangeTitle, onPickIcon }: Props) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const paper = useFormColors();
  return (
    <FormSection>
      <View style={styles.card}>
        <Pressable
          role="button"
          aria-label={t('habit_form.select_icon')}
          onPress={onPickIcon}
          style={({ pressed }) => pressed && { opacity: 0.7 }}
        >
          <ProjectBadge project={project} size={76} />
          <View style={[styles.pencil, { backgroundColor: paper.card, borderColor: paper.outline }]}>
            <EditIcon size={12} color={colors.text} />
          </View>
        </Pressable>
        <TitleField
          value={project.title}
          placeholder={t('projects.placeholder_title')}
          autoFocus={autoFocus}
          onChange={onChangeTitle}
        />
      </View>
    </FormSection>
  );
}

const styles = StyleSheet.create({
  card: { alignItems: 'center', gap: SPACE.l, padding: SPACE.l, paddingTop: SPACE.xl },
  pencil: {
    position: 'absolute',
    right: -2,
    bottom: -2,
    width: 26,
    height: 26,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: StyleSheet.hairlineWidth,
    borderRadius: 13,
  },
});
