import { DAY_MS } from '../../../core/wallClock';
import { fresh, quickReplies, say, yesAndNo } from '../answers/say';
import { SMALL_TALK } from '../answers/smallTalk';
import { AFTER_NAME, ASKED_BACK, REACTIONS, type Topic } from '../answers/smallTalk/smallTalk';
import { dateText, nowText } from '../answers/timeTexts';
import type { Ability, Answer, Said } from '../assistantTypes';
import { MEANT } from '../understanding/correctionWords';
import { crisisIn, hasOverdosed, isEmergency, isOfAnother } from '../understanding/crisisIn';
import { AGREED, NO_DANGER, SAFE, YET } from '../understanding/crisisWords';
import { ONLY_TALK } from '../understanding/examples/meanings';
import { type ChatLanguage, UNREAD } from '../understanding/languageOf';
import { chanceOf, moodOf } from '../understanding/meaningOf';
import { readTime } from '../understanding/readTime';
import { spellOut } from '../understanding/spellOut';
import { isReminder } from '../understanding/taskCommands';
import { topicOf } from '../understanding/topicOf';
import { ANOTHER, MEETING, TROUBLES, VAGUE } from '../understanding/topicWords';
import { beginsWithYes, yesOrNo } from '../understanding/yesOrNo';

/**
 * Somebody in danger needs people, before anything else that their words may mean. Until they are safe they are asked for
 * it, but no wish waits for that, and who goes on with something else isn't asked a third time.
 */
export function crisis(others: Ability): Ability {
  return (said) => {
    const { text, whole, language, before, now } = said;
    const { metadata: last = {}, at = now } = before[0] ?? {};
    const isAsked = last.topic === 'crisis' && now - at < DAY_MS;
    const isDenied = isAsked && whole.search(NO_DANGER) >= 0;
    const heard = crisisIn(isDenied ? whole.replace(NO_DANGER, '') : whole, language);
    // A short answer shows no language.
    const spoken = heard ?? (isAsked ? (last.language as ChatLanguage) : language);
    const texts = SMALL_TALK[spoken];
    const tell = (topic: 'overdose' | 'ofAnother' | 'emergency' | 'safe') => ({
      text: texts[topic][0] ?? '',
    });
    if (!heard && hasOverdosed(whole)) return tell('overdose');
    if (!heard && isOfAnother(whole)) return tell('ofAnother');
    if (!heard && isEmergency(whole)) return tell('emergency');
    if (!heard && !isAsked) return null;
    // "Yes" to "Please call now" doesn't tell that they are safe, so they are asked again.
    const isCalling = last.isUrgent === true;
    if (!heard) {
      const answer = others(said);
      const isYes = beginsWithYes(text);
      const isFine = isCalling ? SAFE.test(text) && !isYes : isYes || SAFE.test(text);
      const isSafe = (isDenied || (isFine && !AGREED.test(text))) && !YET.test(text);
      const isWish = !!answer?.tools || isReminder(text);
      if (!isWish && isSafe) return tell('safe');
      const talk = answer ?? smallTalk(said);
      const isOther =
        isCalling && !isYes && yesOrNo(text) === null && !TROUBLES.includes(talk.metadata?.topic as Topic);
      if (isWish || isOther) return { ...talk, text: `${texts.stillThere[0]}\n\n${talk.text}` };
    }
    const isUrgent = isAsked && (!!heard || !isCalling);
    const metadata = { topic: 'crisis', language: spoken, isUrgent };
    return { text: (isUrgent ? texts.unsafe : texts.crisis)[0] ?? '', metadata };
  };
}

/** Answers whatever nothing else does. */
export function smallTalk(said: Said): Answer {
  const { language, request, ownName, text } = said;
  const texts = SMALL_TALK[language];
  const subject = subjectOf(said);
  const last = said.before[0]?.metadata;
  // What wasn't understood leaves a record what was spoken of, but a question is over.
  const isUnanswered = last?.topic === 'unanswered' || (!last?.topic && !!last?.question);
  // Tears and laughs count where the words tell nothing by themselves.
  const told = spellOut(said.whole.slice(0, 500), language);
  const talk = chanceOf(told, language, ONLY_TALK, last?.undo ? 'after' : '');
  const isUnread = UNREAD.test(text);
  const isTalk = talk > 0.68 && !MEANT.test(told) && !isUnread;
  const isOrganising = isUnanswered || isUnread || (!last?.topic && !!last?.process?.steps.length);
  // A wrong guess hurts more than none, and after a record it would sound as if something was done.
  const mood = moodOf(told, language, isOrganising || subject === 'wondering' ? 0.75 : 0.5);
  // "So I'm not lazy after all": who is stuck says so in few words, or speaks of something to do.
  const isTold = subject === 'stuck' && talk > 0.6 && LONG.test(told);
  const topic = isTold ? mood : VAGUE.includes(subject) ? (mood ?? topicOf(told) ?? subject) : subject;
  if (topic === 'now') {
    const day = readTime(text, language, said.now, said.zone);
    return { text: day?.names === 'day' ? dateText(day.at, said) : nowText(said) };
  }
  const nickname = request.userContext?.nickname;
  const name = nickname ? ` ${nickname}` : '';
  // "I'm (Kiki,) your companion"
  const companion = ownName ? ownName + (AFTER_NAME[language] ?? ', ') : '';
  const variants = (topic && texts[topic]) || (isOrganising && !isTalk ? texts.unheard : texts.listening);
  const about = topic ?? (isOrganising && (isUnanswered ? 'unanswered' : 'unheard'));
  const reply = say(fresh(variants, said), { name, who: nameIn(text) ?? '', companion });
  const buttons = texts.buttons.filter((label) => topicOf(label) !== topic).map((label) => ({ label }));
  const isOpening = topic === 'greeting' || topic === 'abilities';
  const isOffer = topic === 'question';
  const question = isOffer
    ? { command: 'add', what: [said.written.slice(0, 200)] }
    : topic && ASKED_BACK[topic];
  return {
    text: reply + (isOpening ? quickReplies(buttons) : isOffer ? yesAndNo(language) : ''),
    ...(topic && REACTIONS[topic] && { reaction: REACTIONS[topic] }),
    metadata: { ...(about && { topic: about }), ...(question && { question }) },
    isListening: variants === texts.listening,
  };
}

const LONG = /^(?:(?=.*\p{Script=Latin}).{40,}|\P{Script=Latin}{14,})$/su;

const nameIn = (text: string): string | undefined =>
  MEETING.map((phrase) => phrase.exec(text.replaceAll('’', "'"))?.groups?.name).find(Boolean);

/** What small talk would answer to. */
export function subjectOf({ text, hasPictures, before }: Said): Topic | null {
  // The app sends a camera where there are no words.
  if (hasPictures && /^(?:📷)?$/u.test(text)) return 'picture';
  const last = (before[0]?.metadata.topic as Topic | undefined) ?? null;
  if (ANOTHER.test(text.replaceAll('’', "'"))) return last === 'laugh' ? 'joke' : last;
  if (nameIn(text)) return 'meet';
  return topicOf(text) ?? (last && TROUBLES.includes(last) ? 'telling' : null);
}
