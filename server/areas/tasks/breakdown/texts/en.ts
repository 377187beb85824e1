import type { StepTexts } from '../stepTextTypes';

export const en: StepTexts = {
  steps: {
    any: [
      'Write down in one sentence what "done" looks like',
      'List the parts that it consists of',
      'Get out what the first part needs',
      'Do the first part',
      'Look at what is left and choose the next part',
    ],
    papers: [
      'Put everything that belongs to it on the table',
      'Read what they want and mark what is missing',
      'Fill in all that you know already',
      'Get the missing papers and numbers',
      'Look it over once, send it off and keep a copy',
    ],
    tidying: [
      'Take a bag and throw in whatever is rubbish',
      'Choose one corner and empty only that one',
      'Make three piles: stays, belongs elsewhere, can go',
      'Wipe the empty place',
      'Put back only what stays',
    ],
    writing: [
      'Open an empty page and write one sentence, however bad',
      'Note the three points that matter',
      'Write each of them out without correcting anything',
      'Read it through and cut what nobody needs',
      'Give it a beginning and an end, then hand it over',
    ],
    call: [
      'Find the number and put it in front of you',
      'Write down in one sentence what you want',
      'Have your calendar and a pen ready',
      'Call. If nobody answers, choose when to try again',
      'Put what you agreed on into your calendar',
    ],
    study: [
      'Open your book or notes at the first page',
      'Mark what you know already and what you don’t',
      'Work on one section for 25 minutes',
      'Close the book and explain it in your own words',
      'Note what is still unclear for next time',
    ],
    shopping: [
      'Look at what you have and write a short list',
      'Decide what it may cost',
      'Choose the one shop where you will look',
      'Buy what is on the list, and only that',
      'Put it away and keep the receipt',
    ],
    journey: [
      'Write down where, from when and until when',
      'Check tickets, papers and where you will sleep',
      'Write a packing list',
      'Pack what you won’t need before you leave',
      'Put keys, papers and charger by the door',
    ],
    exercise: [
      'Put on your shoes and comfortable clothes',
      'Fill a bottle with water',
      'Begin with five easy minutes',
      'Do the main part, slower than you could',
      'Stretch, drink something and be proud',
    ],
  },
  start: ['Set a timer for five minutes and begin', 'When it rings, stop or go on: both count'],
  tips: [
    'You only have to begin, not to finish.',
    'If the first step still feels big, do half of it.',
    'Done badly is a fine start. Better comes later.',
  ],
  done: 'I’ve split “{title}” into {count} small steps.',
  hasSteps: 'This task has its steps already',
};
