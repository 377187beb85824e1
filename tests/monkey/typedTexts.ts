import type { Random } from '../chaos/random';

/** What a random user types. */
export const TYPED_TEXTS = [
  'Milk',
  'Call the dentist tomorrow at 9',
  ' ',
  '0',
  '-5',
  '99999999999',
  '25:61',
  'ada@corvanta.example',
  '👩‍👩‍👧‍👦 familia ÄÖÜ ß',
  'مرحبا بالعالم',
  '<b>bold</b> & "quotes" \\ %s {{name}}',
  '**open | `mark [link](x) $\\frac{1}{',
  'line one\nline two\n\n- item',
  `A long title ${'that does not end '.repeat(20)}`,
  'Donaudampfschifffahrtsgesellschaftskapitänsmützenabzeichen'.repeat(3),
];

/** Sent to the chat, these call up a kind of reply, or a way to fail. */
const SCENES = [
  'drop',
  'fail',
  'long',
  'waiting',
  'process',
  'reaction',
  'celebration',
  'quick replies',
  'task',
  'recurring',
  'markdown',
];

export const typedText = (random: Random): string | undefined =>
  random.chance(0.2) ? `scene:${random.pick(SCENES)}` : random.pick(TYPED_TEXTS);
