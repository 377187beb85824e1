import type { Topic } from '../answers/smallTalk/smallTalk';
import { asWord, EAST, LATIN, wordsFor } from './words';

/** What happens to others is answered otherwise than what happens to oneself, but for a loss in one's family. */
export const withOthers = (topic: Topic | null, text: string): Topic | null =>
  OF_OTHERS.find(([who, about]) => about.includes(topic) && who.test(text))?.[2] ?? topic;

const notOfMe = `(?!.*(?:${asWord('myself').source}))`;
const far = new RegExp(`^${notOfMe}.{0,24}?(?:${asWord('acquaintance').source})`, 'iu');

const anybodyOf = (languages: typeof LATIN) =>
  `(?:${wordsFor('acquaintance', languages)}|${wordsFor('kin', languages)})`;
const VIETNAMESE = '(?:chị|anh|em|mẹ|má|bố|ba|bạn|chó|mèo|con)(?: \\p{L}+)? (?:mình|tôi|tớ|em)(?!\\p{L})';
const kinOf = `${anybodyOf(LATIN)}(?!\\p{L})${notOfMe}`;
const inEast = `${VIETNAMESE}|(?:我的?)?${anybodyOf(EAST)}(?:の.{1,6})?(?:[がは]|[이가은는]|(?=\\p{Script=Han}))${notOfMe}`;
const anybody = new RegExp(`^(?:\\p{L}+[,!.] )?(?:(?:a )?(?:${wordsFor('whose')}) ${kinOf}|${inEast})`, 'iu');

/** Whether somebody else is to do it: "my son has to take his antibiotics", "(dass) Mama ihre Tabletten nehmen muss". */
export const isForOthers = (matter: string): boolean => FOR_OTHERS.test(matter);
const FOR_OTHERS = new RegExp(
  `^(?:(?:${wordsFor('toldThat')}) )?(?:(?:(?:${wordsFor('whose')}) )?${kinOf}|${inEast})`,
  'iu',
);

const OF_OTHERS: [RegExp, (Topic | null)[], Topic][] = [
  [far, ['loss', 'badNews'], 'theirTrouble'],
  [anybody, ['sad', 'anxious', 'sick', 'tired', 'sleepless', 'badNight'], 'theirTrouble'],
  [anybody, ['goodNews', 'proud', 'glad'], 'theirJoy'],
];
