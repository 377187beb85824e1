/** What a section is about, which gives its heading a colour. */
export type HeadingTone = 'day' | 'food' | 'mood' | 'success' | 'none';

/** Read from the heading's words, in the languages that have such a word; the first one counts. */
export function headingTone(level: 2 | 3, heading: string): HeadingTone {
  return WORDS[level].find(([, words]) => words.some((word) => heading.includes(word)))?.[0] ?? 'none';
}

const WORDS: Record<2 | 3, [HeadingTone, string[]][]> = {
  2: [
    ['day', ['日程', 'スケジュール', 'Timeline']],
    ['food', ['饮食', '飲食', '食事', 'Nutrition']],
    ['mood', ['心情', '感悟', '気持ち', 'Mood']],
    ['success', ['成就', '達成', 'Wins', 'Progress']],
  ],
  3: [
    ['success', ['完成的任务', '完成的任務', '完了したタスク', 'Tasks Completed']],
    ['day', ['习惯', '習慣', 'Habit']],
    ['food', ['专注', '專注', '集中', 'Focus']],
  ],
};
