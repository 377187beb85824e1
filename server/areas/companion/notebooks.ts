import { addDaysToKey } from '../../../src/domain/calendar/dateKeys';
import {
  type AINotebookSnapshot,
  type CustomProfile,
  EMPTY_PROFILE,
  MEMORY_CATEGORIES,
  type Notebook,
  PROFILE_FIELDS,
  type ProfileField,
  type UserMemory,
} from '../../../src/domain/companion/knowledge';
import { formatDuration } from '../../../src/domain/health/healthFormats';
import { clock } from '../../../src/platform/clock';
import type { Service } from '../../core/area';
import { appTexts } from '../chat/answers/appTexts';
import { say } from '../chat/answers/say';
import { daysText } from '../chat/answers/timeTexts';
import type { ChatLanguage } from '../chat/understanding/languageOf';
import { figures, totalOf } from '../reports/figures';
import { languageReader } from '../tasks/breakdown/breakDown';
import { userDays } from '../tasks/userDay';
import { memoryStore } from './memories';
import { NOTEBOOK_TEXTS } from './notebookTexts';

const OF_USER = 'user_id TEXT NOT NULL REFERENCES user(id) ON DELETE CASCADE';

export const notebooksMigration = `
  CREATE TABLE custom_profiles (
    user_id TEXT PRIMARY KEY REFERENCES user(id) ON DELETE CASCADE,
    profile TEXT NOT NULL, version INTEGER NOT NULL
  ) STRICT;
  CREATE TABLE notebooks (
    user_id TEXT PRIMARY KEY REFERENCES user(id) ON DELETE CASCADE,
    content TEXT NOT NULL, created_at INTEGER NOT NULL, rewritten_at INTEGER
  ) STRICT;
  CREATE TABLE notebook_snapshots (
    id INTEGER PRIMARY KEY AUTOINCREMENT, ${OF_USER}, week_start TEXT NOT NULL,
    highlights TEXT NOT NULL, content TEXT NOT NULL, UNIQUE (user_id, week_start)
  ) STRICT`;

/** A notebook tells the newest of each kind; the list of memories has them all. */
const MOST_OF_A_KIND = 10;
const MOST_HIGHLIGHTS = 5;

type Snapshot = Required<AINotebookSnapshot>;

/** What the assistant writes down about its users, of their own words and of what it remembers. */
export function notebookStore(service: Service) {
  const { db } = service;
  const memories = memoryStore(db);
  const daysDone = figures(db);
  const dayOf = userDays(db);
  const languageFor = languageReader(service);
  const findName = db.prepare<[string], string>('SELECT name FROM user WHERE id = ?').pluck();
  const findProfile = db.prepare<[string], { profile: string; version: number }>(
    'SELECT profile, version FROM custom_profiles WHERE user_id = ?',
  );
  const saveProfile = db.prepare(`
    INSERT INTO custom_profiles VALUES (?, ?, ?)
    ON CONFLICT DO UPDATE SET profile = excluded.profile, version = excluded.version`);
  const findNotebook = db.prepare<
    [string],
    { content: string; createdAt: number; rewrittenAt: number | null }
  >('SELECT content, created_at AS createdAt, rewritten_at AS rewrittenAt FROM notebooks WHERE user_id = ?');
  const saveNotebook = db.prepare(`
    INSERT INTO notebooks (user_id, content, created_at) VALUES (@userId, @content, @now)
    ON CONFLICT DO UPDATE SET content = excluded.content, rewritten_at = @now`);
  const columns = 'id, week_start AS weekStart, highlights, content';
  const findSnapshots = db.prepare<[string, string, number], Snapshot>(`
    SELECT ${columns} FROM notebook_snapshots WHERE user_id = ? AND week_start < ?
    ORDER BY week_start DESC LIMIT ?`);
  const findSnapshot = db.prepare<[string, string], Snapshot>(
    `SELECT ${columns} FROM notebook_snapshots WHERE user_id = ? AND week_start = ?`,
  );
  const addSnapshot = db.prepare('INSERT OR IGNORE INTO notebook_snapshots VALUES (NULL, ?, ?, ?, ?)');
  const changeSnapshot = db.prepare(
    'UPDATE notebook_snapshots SET highlights = @highlights, content = @content WHERE id = @id',
  );

  const profileOf = (userId: string): CustomProfile | null => {
    const stored = findProfile.get(userId);
    return stored ? { ...EMPTY_PROFILE, ...JSON.parse(stored.profile), version: stored.version } : null;
  };

  /** With what was done in the seven days up to that one. */
  function write(userId: string, lastDay = today(userId)): Notebook {
    const content = notebookText({
      name: findName.get(userId) ?? '',
      language: languageFor(userId, ''),
      profile: profileOf(userId) ?? EMPTY_PROFILE,
      memories: memories.list(userId),
      done: doneUntil(userId, lastDay),
      lastDay,
    });
    saveNotebook.run({ userId, content, now: clock.now() });
    return read(userId) as Notebook;
  }

  function read(userId: string): Notebook | null {
    const stored = findNotebook.get(userId);
    if (!stored) return null;
    const { content, createdAt, rewrittenAt } = stored;
    return {
      content,
      createdAt: textOf(createdAt),
      lastAiUpdateAt: rewrittenAt === null ? null : textOf(rewrittenAt),
    };
  }

  const today = (userId: string) => dayOf(userId).keyOf(clock.now());
  const doneUntil = (userId: string, lastDay: string) =>
    totalOf(daysDone(userId, addDaysToKey(lastDay, -6), lastDay));

  return {
    profileOf,
    saveProfile(userId: string, profile: CustomProfile): CustomProfile {
      const version = (findProfile.get(userId)?.version ?? 0) + 1;
      saveProfile.run(userId, JSON.stringify(profile), version);
      return { ...profile, version };
    },
    read,
    write,
    /** Whether there is anything to tell of the seven days up to that one. */
    hasDone: (userId: string, lastDay: string) => figuresOf(doneUntil(userId, lastDay), 'en').length > 0,
    /** What is no longer remembered stands in the notebook no more, nor in what is kept of earlier weeks. */
    forget(userId: string, forgotten: UserMemory[]): void {
      for (const { id } of forgotten) memories.remove(userId, Number(id));
      if (read(userId)) write(userId);
      const { quietWeek } = NOTEBOOK_TEXTS[languageFor(userId, '')];
      for (const { id, highlights, content } of findSnapshots.all(userId, '9999-12-31', -1)) {
        changeSnapshot.run({
          id,
          highlights: without(forgotten, highlights) || quietWeek,
          content: without(forgotten, content),
        });
      }
    },

    /** The newest first, from before the week that begins on that day. */
    snapshots: (userId: string, before: string, most: number) => findSnapshots.all(userId, before, most),
    snapshot: (userId: string, weekStart: string) => findSnapshot.get(userId, weekStart) ?? null,
    /** Keeps the notebook as it is now for the week between the two instants; null when that was done before. */
    takeSnapshot(userId: string, weekStart: string, week: { from: number; to: number }): Snapshot | null {
      const learnt = memories
        .list(userId)
        .filter(({ sourceDate }) => Date.parse(sourceDate) >= week.from && Date.parse(sourceDate) < week.to);
      const lastDay = addDaysToKey(weekStart, 6);
      const highlights = highlightsText(learnt, doneUntil(userId, lastDay), languageFor(userId, ''));
      const { changes } = addSnapshot.run(
        userId,
        weekStart,
        highlights,
        withoutNote(write(userId, lastDay).content),
      );
      return changes > 0 ? (findSnapshot.get(userId, weekStart) ?? null) : null;
    },
  };
}

interface Known {
  name: string;
  language: ChatLanguage;
  profile: CustomProfile;
  memories: UserMemory[];
  done: Done;
  /** Of the seven in which that was done. */
  lastDay: string;
}

type Done = ReturnType<typeof totalOf>;

function notebookText({ name, language, profile, memories, done, lastDay }: Known): string {
  const t = appTexts(language);
  const texts = NOTEBOOK_TEXTS[language];
  const own = PROFILE_FIELDS.filter((field) => profile[field].trim()).map(
    (field) => `## ${t(PROFILE_TITLES[field])}\n${profile[field].trim()}`,
  );
  const remembered = MEMORY_CATEGORIES.flatMap((category) => {
    const items = memories
      .filter((memory) => memory.category === category)
      .slice(0, MOST_OF_A_KIND)
      .map(({ content }) => content);
    const title = t(`ai_memory.category_${category.toLowerCase() as Lowercase<typeof category>}`);
    return items.length > 0 ? `### ${title}\n${listOf(items)}` : [];
  });
  const counts = figuresOf(done, language);
  // It may be read much later.
  const days = daysText([addDaysToKey(lastDay, -6), lastDay], language);
  const week = counts.length > 0 ? [`## ${texts.lastDays} (${days})\n${listOf(counts)}`] : [];
  const parts = [
    ...own,
    ...week,
    ...(remembered.length > 0 ? [`## ${texts.remembered}`, ...remembered] : []),
  ];
  const isEmpty = parts.length === 0;
  const intro = isEmpty
    ? say(texts.nothing, { profile: t('ai_memory.tab_profile') })
    : `*${say(texts.intro, { name: name.replaceAll('*', '') })}*`;
  return [`# ${name || t('notebook.title')}`, intro, ...parts].join('\n\n');
}

function highlightsText(learnt: UserMemory[], done: Done, language: ChatLanguage): string {
  const texts = NOTEBOOK_TEXTS[language];
  const counts = figuresOf(done, language);
  const news = learnt.slice(0, MOST_HIGHLIGHTS).map(({ content }) => content);
  const parts = [
    ...(counts.length > 0 ? [counts.join(' · ')] : []),
    ...(news.length > 0 ? [`${texts.learnt}\n${listOf(news, '•')}`] : []),
  ];
  return parts.join('\n\n') || texts.quietWeek;
}

/** Only what somebody did; nobody wants to read noughts. */
function figuresOf({ tasks, checkIns, focusSec }: Done, language: ChatLanguage): string[] {
  const t = appTexts(language);
  const counts: [name: string, value: string | number][] = [
    [t('year_review.cover.tasks_completed'), tasks],
    [t('year_review.life.habits'), checkIns],
    [t('year_review.cover.focus_time'), focusSec >= 60 ? formatDuration(focusSec, t) : 0],
  ];
  return counts.filter(([, value]) => value !== 0).map(([name, value]) => `${name}: ${value}`);
}

/** Snapshots are read as letters, which have no such lines. */
const withoutNote = (content: string) => content.replace(/^\*(.*)\*$/m, '$1');

const listOf = (items: string[], sign = '-') => items.map((item) => `${sign} ${inLine(item)}`).join('\n');

const inLine = (text: string) => text.replace(/\s+/g, ' ');

/** A text of lists without these memories, and without the headings under which nothing else stood. */
function without(forgotten: UserMemory[], text: string): string {
  const lines = new Set(
    forgotten.flatMap(({ content }) => ['-', '•'].map((sign) => `${sign} ${inLine(content)}`)),
  );
  const parts = text.split('\n\n').flatMap((part) => {
    const all = part.split('\n');
    const left = all.filter((line) => !lines.has(line));
    if (left.length === all.length) return part;
    return left.length > 1 ? left.join('\n') : [];
  });
  const isChanged = parts.join('\n\n') !== text;
  return (isChanged && /^## .*$/.test(parts.at(-1) ?? '') ? parts.slice(0, -1) : parts).join('\n\n');
}

const PROFILE_TITLES = {
  whoAmI: 'ai_memory.profile_who_am_i',
  lifestyle: 'ai_memory.profile_lifestyle',
  longTermGoals: 'ai_memory.profile_long_term_goals',
} as const satisfies Record<ProfileField, string>;

const textOf = (at: number) => new Date(at).toISOString();
