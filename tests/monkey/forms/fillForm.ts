import type { Random } from '../../chaos/random';
import type { PageTarget } from '../lookAtPage';
import type { Step } from '../playground';

/** What people type, paste and get wrong, in fields of any kind. */
const TEXTS = [
  'Anna',
  '  Tea  ',
  '東京 ☕',
  '9,99',
  '12',
  ' 7 ',
  '1 000',
  '1.299,50',
  '€ 3.5',
  '１２',
  '2.5',
  '0',
  '-3',
  'ada@corvanta.example',
  'line one\nline two',
  '100% "fine" & <b>',
];

/** What leads out of a form, or needs more than a finger. */
const WAYS_OUT =
  /^(Back|Save|Close|Create|Update|Add to|Delete|Archive|Discard|Tips|Good to know)|photo|image|camera/i;
const CONFIRM = /^(Confirm|Done|OK)$/i;
const CANCEL = /^(Cancel|Close)$/i;

interface Sight {
  targets: PageTarget[];
  hasLayer: boolean;
}

/**
 * The next thing that somebody does who fills in a form in no order at all: fields are set, cleared and set again,
 * switches go back and forth, and what a picker holds is mostly confirmed.
 */
export function chooseFormStep(random: Random, { targets, hasLayer }: Sight, last?: Step): Step | null {
  const ends = hasLayer ? targets.filter(({ label }) => CONFIRM.test(label) || CANCEL.test(label)) : [];
  const others = targets.filter((target) => !ends.includes(target) && !WAYS_OUT.test(target.label));
  if (ends.length > 0 && (random.chance(0.4) || others.length === 0)) {
    const confirm = ends.find(({ label }) => CONFIRM.test(label));
    return stepOn((random.chance(0.85) && confirm) || (ends[0] as PageTarget), ends, 'press');
  }
  const again = others.filter(({ label }) => label === last?.on);
  const target = random.pick(again.length > 0 && random.chance(0.2) ? again : others);
  if (!target) return null;
  if (target.isField) {
    const text = random.chance(0.2) ? '' : random.pick(TEXTS);
    return { ...stepOn(target, targets, 'type'), text };
  }
  if (!target.isSlider) return stepOn(target, targets, 'press');
  return {
    ...stepOn(target, targets, 'swipe'),
    by: [0, (1 + random.below(9)) * (random.chance(0.5) ? 1 : -1)],
  };
}

/** What closes a picker or a sheet that is still open. */
export const closingStep = ({ targets }: Sight): Step | null => {
  const end =
    targets.find(({ label }) => CONFIRM.test(label)) ?? targets.find(({ label }) => CANCEL.test(label));
  return end ? stepOn(end, targets, 'press') : null;
};

export const stepOn = (target: PageTarget, targets: PageTarget[], deed: Step['do']): Step => ({
  do: deed,
  on: target.label,
  nth: targets.filter(({ label }) => label === target.label).indexOf(target),
});
