import type { BodyBatteryDetail } from '../../../src/domain/health/activity';

interface Day extends Pick<BodyBatteryDetail, 'awakeHours'> {
  inputs: BodyBatteryDetail['inputs'];
  deepAndRemMinutes?: number | null;
  /** When the night began, in hours after noon on the user's clocks: 11 is 23:00. */
  bedtime: number | null;
}

const NEUTRAL_CHARGE = 70;
const MOST_RECHARGE = 10;

/**
 * How much energy a day has left. A night gives up to 100 points: 75 for eight hours, 15 for two fifths of deep and REM
 * sleep, 10 for a bedtime before eleven. Each waking hour takes 3, a thousand steps about 1, an hour of exercise 9 and one
 * of focus 4; three mindful minutes bring 1 back. The level is what the five figures add up to.
 */
export function bodyBattery({ inputs, awakeHours, deepAndRemMinutes, bedtime }: Day): BodyBatteryDetail {
  const { sleepMinutes, steps, exerciseMinutes, focusMinutes, mindfulMinutes } = inputs;
  const charge = sleepMinutes ? chargeOf(sleepMinutes, deepAndRemMinutes, bedtime) : NEUTRAL_CHARGE;
  // None of them takes what is no longer there.
  let left = charge;
  const drain = (points: number) => {
    const taken = Math.min(left, Math.round(points));
    left -= taken;
    return taken;
  };
  const drains = {
    time: drain(awakeHours * 3),
    activity: drain(steps / 1000 + exerciseMinutes * 0.15),
    focus: drain(focusMinutes / 15),
  };
  const recharge = Math.min(MOST_RECHARGE, 100 - left, Math.round(mindfulMinutes / 3));
  const level = left + recharge;
  return { level, charge, recharge, drains, awakeHours, hasSleepData: !!sleepMinutes, inputs };
}

function chargeOf(minutes: number, deepAndRem: number | null | undefined, bedtime: number | null): number {
  const length = Math.min(1, minutes / 480) * 75;
  const depth = deepAndRem ? Math.min(1, deepAndRem / minutes / 0.4) * 15 : 10;
  // From eleven to three in the morning it fades away.
  const earliness = bedtime === null ? 5 : Math.min(1, Math.max(0, (15 - bedtime) / 4)) * 10;
  return Math.round(length + depth + earliness);
}
