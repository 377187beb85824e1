import type { ProjectMemory } from '../../../src/domain/goals/projectMemory';
import { clock } from '../../../src/platform/clock';
import type { Service } from '../../core/area';
import type { StoredRecord } from '../../core/simpleRecords';
import { dueTime } from '../tasks/dueTime';
import type { StoredTask } from '../tasks/taskStore';
import { momentOf } from './goalDay';
import { MEMORY_TEXTS } from './memoryTexts';
import type { milestoneRecords } from './milestoneRecords';
import type { projectRecords } from './projectRecords';

type RecordOf<Maker extends (...args: never[]) => { list(userId: string): StoredRecord<object>[] }> =
  ReturnType<ReturnType<Maker>['list']>[number];

const MOST = 5;

/** What is known of a project, told from its tasks and milestones in the user's language; null when that is nothing. */
export function projectMemory({ db }: Pick<Service, 'db'>) {
  const findProfile = db.prepare<[string], { language: string | null; zone: string | null }>(
    'SELECT preferred_language AS language, timezone AS zone FROM profiles WHERE user_id = ?',
  );

  return (
    { userId, fields }: RecordOf<typeof projectRecords>,
    tasks: StoredTask[],
    milestones: RecordOf<typeof milestoneRecords>[],
  ): ProjectMemory | null => {
    if (tasks.length === 0 && milestones.length === 0) return null;
    const { language, zone } = findProfile.get(userId) ?? { language: null, zone: null };
    const texts = MEMORY_TEXTS[language ?? 'en'] ?? MEMORY_TEXTS.en;
    const day = (time: number | string) =>
      new Intl.DateTimeFormat(language ?? 'en', {
        month: 'long',
        day: 'numeric',
        timeZone: zone ?? 'UTC',
      }).format(new Date(time));

    const counted = tasks.filter(({ status }) => status !== 'CANCELLED');
    const done = counted
      .filter(({ status }) => status === 'COMPLETED')
      .sort((a, b) => (b.completedAt ?? 0) - (a.completedAt ?? 0));
    const open = counted
      .filter(({ status }) => status !== 'COMPLETED')
      .sort(
        (a, b) =>
          (a.dueAt ?? Number.POSITIVE_INFINITY) - (b.dueAt ?? Number.POSITIVE_INFINITY) || a.id - b.id,
      );

    const progress = [
      texts.progress(done.length, counted.length),
      ...(done[0] ? [texts.lastDone(done[0].title)] : []),
    ].join(' ');
    const blockers = open.flatMap((task) => {
      const dueAt = dueTime(task, zone ?? 'UTC');
      return dueAt !== null && dueAt < clock.now() ? texts.overdue(task.title, day(dueAt)) : [];
    });
    const openQuestions = open.flatMap(({ title, dueAt }) => (dueAt === null ? texts.undated(title) : []));
    const chapters: [string, string[]][] = [
      [texts.next, open.map(({ title, dueAt }) => (dueAt === null ? title : `${title} (${day(dueAt)})`))],
      [texts.stuck, blockers],
      [texts.questions, openQuestions],
      [
        texts.milestones,
        milestones.map(({ fields: { title, completedAt, targetDate } }) => {
          const when = completedAt ?? (targetDate && momentOf(targetDate, zone ?? 'UTC'));
          return `${completedAt ? '✓ ' : ''}${title}${when ? ` (${day(when)})` : ''}`;
        }),
      ],
    ];
    return {
      content: [
        `# ${fields.title}`,
        progress,
        ...chapters.flatMap(([heading, lines]) =>
          lines.length ? ['', `## ${heading}`, ...lines.slice(0, MOST).map((line) => `- ${line}`)] : [],
        ),
      ].join('\n'),
      summary: { progress, blockers: blockers.slice(0, MOST), openQuestions: openQuestions.slice(0, MOST) },
    };
  };
}
