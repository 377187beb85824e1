import { isNamed } from '@/domain/records/recordWrites';
import { type Goal, isOpenGoal } from './goal';
import { isOpenProject, type Project } from './project';

/** The projects that serve one goal, or none. */
export interface ProjectSection {
  title: string;
  color: string;
  goalId: number | null;
  category?: string | null;
  items: Project[];
}

const GREY = '#9E9E9E';

/**
 * The open projects under their goals, the ones without a goal last. Those of a goal that has ended are left out; one
 * that the device has yet to hear of is known from its projects.
 */
export function projectSections(
  projects: readonly Project[],
  goals: readonly Goal[],
  others: string,
): ProjectSection[] {
  const open = projects.filter(isOpenProject);
  const goalOf = ({ goalId }: Project) => goals.find((goal) => goalId !== null && isNamed(goalId, goal));
  const sections = new Map<unknown, ProjectSection>();
  for (const goal of goals.filter(isOpenGoal)) {
    const { title, color, id: goalId, category } = goal;
    sections.set(goal, { title, color, goalId, category, items: [] });
  }
  const withoutGoal: Project[] = [];
  for (const project of open) {
    const known = goalOf(project);
    const goal = project.goal?.id === project.goalId ? project.goal : undefined;
    if (known) sections.get(known)?.items.push(project);
    else if (!goal) withoutGoal.push(project);
    else {
      const section = sections.get(goal.id) ?? { ...goal, color: GREY, goalId: goal.id, items: [] };
      section.items.push(project);
      sections.set(goal.id, section);
    }
  }
  const last = { title: others || 'Others', color: GREY, goalId: null, items: withoutGoal };
  return [...sections.values(), ...(withoutGoal.length > 0 ? [last] : [])];
}
