import { memo } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { GroupedRow } from '@/components/ui/list/GroupedRow';
import { FOCUS_INSIDE, SPACE, TEXT_SIZE, useThemeContext } from '@/components/ui/theme';
import { displayProgress } from '@/domain/goals/goal';
import type { Project } from '@/domain/goals/project';
import { ProgressBar } from '../ProgressBar';
import { ProjectBadge } from './ProjectBadge';
import { ProjectFigures } from './ProjectFigures';

interface Props {
  project: Project;
  onPress: (project: Project) => void;
  groupStart?: boolean;
  groupEnd?: boolean;
}

/** A project in one row of a group. */
export const ProjectItemCompact = memo(function ProjectItemCompact(props: Props) {
  const { project, onPress, groupStart = true, groupEnd = true } = props;
  const { colors } = useThemeContext();
  return (
    <GroupedRow isFirst={groupStart} isLast={groupEnd}>
      <Pressable
        role="button"
        onPress={() => onPress(project)}
        style={({ pressed }) => [styles.row, pressed && { opacity: 0.6 }]}
      >
        <ProjectBadge project={project} size={36} />
        <View style={styles.texts}>
          <Text numberOfLines={1} style={[styles.title, { color: colors.text }]}>
            {project.title}
          </Text>
          <ProjectFigures project={project} />
        </View>
        <ProgressBar progress={displayProgress(project)} color={project.color} />
      </Pressable>
    </GroupedRow>
  );
});

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACE.m,
    minHeight: 64,
    paddingHorizontal: SPACE.m,
    paddingVertical: SPACE.s,
    ...FOCUS_INSIDE,
  },
  texts: { flex: 1, gap: 3 },
  title: { fontSize: TEXT_SIZE.field, fontWeight: '500' },
});
