import { StyleSheet, View } from 'react-native';
import { HabitIcon } from '@/components/ui/doodles/HabitIcon';
import { withAlpha } from '@/components/ui/theme';
import type { Project } from '@/domain/goals/project';

/** A project's face on its colour. */
export function ProjectBadge({
  project: { icon, color },
  size,
}: {
  project: Pick<Project, 'icon' | 'color'>;
  size: number;
}) {
  const round = {
    width: size,
    height: size,
    borderRadius: size / 2,
    backgroundColor: withAlpha(color, 0x1a),
  };
  return (
    <View style={[styles.badge, round]}>
      <HabitIcon icon={icon} size={size * 0.58} />
    </View>
  );
}

const styles = StyleSheet.create({ badge: { alignItems: 'center', justifyContent: 'center' } });
