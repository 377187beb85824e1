import { medTimeSortKey } from '../../../../src/domain/health/doseTimes';
import { amountIn } from './amountIn';
import type { ChatLanguage } from './languageOf';
import { matterOf } from './matterOf';
import { readRepeat } from './readRepeat';

/** What somebody tells of a medicine; what they leave out isn't there. */
export interface MedicineWords {
  name?: string;
  dosage?: string;
  times?: string[];
  frequency?: 'daily' | 'weekly';
  /** Monday is 1. */
  daysOfWeek?: number[];
}

export function hearMedicine(text: string, language: ChatLanguage): MedicineWords {
  let rest = text;
  const take = (words: RegExp): RegExpMatchArray[] => {
    const found = [...rest.matchAll(words)];
    rest = rest.replace(words, ' , ');
    return found;
  };
  const words: MedicineWords = {};

  const repeat = readRepeat(rest, language);
  const days = /BYDAY=([A-Z,]+)/.exec(repeat?.rule ?? '')?.[1]?.split(',');
  if (days) {
    words.frequency = 'weekly';
    words.daysOfWeek = days.map((day) => WEEKDAYS.indexOf(day) + 1);
  } else if (repeat?.rule === 'FREQ=DAILY') words.frequency = 'daily';
  // "Every morning" still tells the time.
  if (repeat)
    rest =
      days || !SLOTS.some(([slot]) => slot.test(repeat.words)) ? rest.replace(repeat.words, ' , ') : rest;

  // "500 mg" and "two tablets", before the numbers that are times.
  const [dose] = take(DOSE);
  if (dose) words.dosage = dose[0].replace(/\s+/g, ' ').trim();
  const clocks = take(CLOCK).map(clockTime);
  const [often] = take(OFTEN);
  const slots = SLOTS.flatMap(([slot, name]) => (take(slot).length > 0 ? [name] : []));
  const count = often ? (amountIn(often[0].replace(A_DAY, ' ')) ?? 1) : 0;
  const times = clocks.length > 0 ? clocks : slots.length >= count ? slots : (USUAL_TIMES[count] ?? []);
  if (times.length > 0) {
    words.times = [...new Set(times)].sort((a, b) => medTimeSortKey(a) - medTimeSortKey(b));
  }

  const [called] = rest
    .replace(FILLERS, ' , ')
    .split(/[,;:、，。.!?！？]+/)
    .map((part) => matterOf(part.trim(), language))
    .filter((part) => /\p{L}{2}|\p{Script=Han}/u.test(part));
  if (called) words.name = called;
  return words;
}

const WEEKDAYS = ['MO', 'TU', 'WE', 'TH', 'FR', 'SA', 'SU'];

/** For "twice a day", until the user says when. */
const USUAL_TIMES: Record<number, string[]> = {
  1: ['08:00'],
  2: ['08:00', '20:00'],
  3: ['08:00', '14:00', '20:00'],
  4: ['08:00', '12:00', '16:00', '20:00'],
};

const DOSE =
  /(?<![\p{Script=Latin}\d])(?:(?:\d+(?:[.,/]\d+)?|½|one|two|three|half an?|half|ein(?:e[nr]?)?|zwei|drei|eine halbe|halbe|une?|deux|trois|un[oa]?|dos|tres|medi[oa]|due|tre|mezz[oa]|một|hai|ba|nửa)\s*(?:mg|ml|mcg|µg|μg|g|i\.?[eu]\.?|u\.?i\.?|tablets?|tabletten?|tabs?|pills?|pillen?|capsules?|caps|kapseln?|drops?|tropfen|puffs?|spoons?|comprimés?|gélules?|gouttes?|comprimidos?|pastillas?|cápsulas?|gotas?|compress[ae]|capsul[ae]|gocc[ei]|pillol[ae]|viên|giọt)(?![\p{L}])|[\d一二两兩三四半½]+\s*(?:毫克|毫升|微克|片|粒|颗|顆|滴|錠|カプセル|包|ミリグラム)|(?:\d+|한|두|세|반)\s*(?:정|알|캡슐|방울|포|밀리그램))/giu;

const CLOCK =
  /(?<!\d)(?:(?<h1>[01]?\d|2[0-3])[:h.](?<m1>[0-5]\d)(?!\d)\s*(?<half1>[ap]\.?m\.?(?!\p{L}))?|(?<h2>1?\d)\s*(?<half2>[ap]\.?m\.?)(?!\p{L})|(?<before>上午|早上|下午|晚上|午後|午前|夜|朝|오전|오후|아침|저녁)?\s*(?<h3>[01]?\d|2[0-3])\s*(?:uhr|h(?!\p{L})|giờ|時|点|點|시)(?<half3>半|반)?|(?:at|um|à|a las|alle|lúc)\s+(?<h4>[01]?\d|2[0-3])(?![\d%]|[:.h]|\s*(?:[ap]\.?m|uhr|giờ)))/giu;

function clockTime({ groups = {} }: RegExpMatchArray): string {
  const hour = Number(groups.h1 ?? groups.h2 ?? groups.h3 ?? groups.h4);
  const isLate =
    /^p/i.test(groups.half1 ?? groups.half2 ?? '') || /下午|晚上|午後|夜|오후|저녁/.test(groups.before ?? '');
  const isMidnight = hour === 12 && /^a/i.test(groups.half1 ?? groups.half2 ?? '');
  const whole = isMidnight ? 0 : isLate && hour < 12 ? hour + 12 : hour;
  return `${String(whole).padStart(2, '0')}:${groups.m1 ?? (groups.half3 ? '30' : '00')}`;
}

/** "Three times a day". */
const OFTEN =
  /(?<!\p{L})(?:once|twice|(?:\d+|one|two|three|four)\s*(?:times?|x|×)|(?:\d+|ein|zwei|drei|vier)\s*-?mal|(?:\d+|une|deux|trois|quatre)\s*fois|(?:\d+|una|dos|tres|cuatro)\s*ve(?:z|ces)|(?:\d+|una|due|tre|quattro)\s*volt[ae]|(?:\d+|một|hai|ba|bốn)\s*lần)(?:\s*(?:a|per|pro|am|par|al|por|mỗi|một|\/)?\s*(?:day|daily|tag|täglich|jour|día|dia|giorno|ngày))?(?!\p{L})|(?:1日に?|一日に?|每天|每日|一天|毎日|하루에?)\s*[\d一二两兩三四한두세네]\s*(?:回|次|번)|[\d一二两兩三四]次/giu;

/** What stands beside the number there. */
const A_DAY = /^(?:1日に?|一日に?|每天|每日|一天|毎日|하루에?)|-?mal/giu;

const SLOTS: [words: RegExp, slot: string][] = [
  [
    /(?<!\p{L})(?:(?:in the |every )?mornings?|(?:at |with )?breakfast|morgens|(?:am |jeden )morgen|zum frühstück|früh|(?:le |chaque |au )?matin|(?:por la |cada )mañana|desayuno|(?:la |ogni |di )?mattin[ao]|colazione|(?:buổi |mỗi )?sáng)(?!\p{L})|毎朝|朝|早上|早晨|早餐|아침/giu,
    'morning',
  ],
  [
    /(?<!\p{L})(?:(?:at )?noon|midday|(?:at |with )?lunch(?:time)?|mittags?|(?:à )?midi|mediodía|almuerzo|mezzogiorno|pranzo|(?:buổi )?trưa)(?!\p{L})|昼|中午|午餐|점심|정오/giu,
    'noon',
  ],
  [
    /(?<!\p{L})(?:(?:in the |every )?evenings?|(?:at |with )?dinner|abends|(?:am |jeden )abend|(?:le |chaque )?soir|(?:por la |cada )(?:tarde|noche)|cena|(?:la |ogni |di )?sera|(?:buổi |mỗi )?tối)(?!\p{L})|毎晩|夕方|晩|夜|晚上|傍晚|晚餐|저녁/giu,
    'evening',
  ],
  [
    /(?<!\p{L})(?:(?:at |before )?bed(?:time)?|before sleep(?:ing)?|vor dem (?:schlafen(?:gehen)?|schlafengehen)|nachts|au coucher|antes de (?:dormir|acostarme)|prima di (?:dormire|andare a letto)|trước khi ngủ)(?!\p{L})|寝る前|就寝前|睡前|자기 전|취침 전/giu,
    'bedtime',
  ],
];

/** What stands around the name. */
const FILLERS =
  /(?<!\p{L})(?:it['’]?s|it is|this is|i take|i need|take|taking|called|named|the name is|name|please|add|every day|daily|each day|a day|per day|make it|change it to|change|to|at|in the|for|my|medication|medicine|and|es ist|das ist|es heißt|heißt|ich nehme|nehme ich|nimm|bitte|täglich|am tag|mach|um|und|am|c['’]est|il s['’]appelle|ça s['’]appelle|je prends|s['’]il te plaît|par jour|chaque jour|mets|à|et|au|es|se llama|tomo|por favor|al día|cada día|a las|y|è|si chiama|prendo|per favore|al giorno|ogni giorno|alle|e|là|tên là|mình uống|uống|mỗi ngày|lúc|và)(?!\p{L})|毎日|每天|每日|매일|我吃|我在吃|吃的是|这是|這是|叫做?|改成|改为|改為|这个药|です|という薬|という|飲(?:みます|む|んでいます)|(?:に|を|は|で)(?=\s|$|,)|이에요|예요|이라는|라는|먹어요|먹습니다|에(?=\s|$|,)|바꿔 ?줘(?:요)?/giu;
