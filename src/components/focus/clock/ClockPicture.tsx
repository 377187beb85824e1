import type { FocusHistoryRecord } from '@/domain/focus/focusHistory';
import { sessionsOfDay } from '@/domain/focus/todaysSessions';
import { startOfDay } from '@/domain/time';
import type { ZenClockProps, ZenDialGestures } from '../props';
import { ClockCaps } from './ClockCaps';
import { ClockFace } from './ClockFace';
import { ClockHand } from './ClockHand';
import { ClockReadout } from './ClockReadout';
import { ClockRing } from './ClockRing';
import { hourHandAngle, minuteHandAngle } from './clockHands';
import { CLOCK_COLORS, clockMeasures, ringColor } from './clockLook';
import { ringSweeps } from './clockRing';
import { QuarterMarks } from './QuarterMarks';
import { SecondHand } from './SecondHand';
import { SessionFlowers } from './SessionFlowers';
import type { ClockTime } from './useClockTime';

type Look = Omit<ZenClockProps, keyof ZenDialGestures>;

interface ClockPictureProps extends Look, ClockTime {
  /** While they are being set, else null. */
  minutes: number | null;
  /** All finished sessions. */
  records: readonly FocusHistoryRecord[];
  isSeen: boolean;
}

/** The clock with its ring, digits, hands and flowers. */
export function ClockPicture(props: ClockPictureProps) {
  const { size, minutes, timerState, currentMode, isDark, timeLeft, isSeen } = props;
  const time = new Date(props.now);
  const colors = CLOCK_COLORS[isDark ? 'dark' : 'light'];
  const measures = clockMeasures(size);
  const minuteHand = minuteHandAngle(time);
  const isIdle = timerState === 'idle';
  const restingColor = isIdle ? props.secondaryTextColor : colors.readout;
  return (
    <>
      <ClockFace measures={measures} colors={colors} />
      <ClockRing
        measures={measures}
        start={minuteHand}
        {...ringSweeps(props)}
        color={ringColor(currentMode)}
        opacity={opacityOf(minutes !== null, isIdle)}
      />
      <QuarterMarks measures={measures} color={colors.ink} />
      <Flowers size={size} records={props.records} today={startOfDay(time).getTime()} ink={colors.ink} />
      <ClockReadout
        measures={measures}
        minutes={minutes}
        unit={props.minutesLabel}
        unitColor={props.secondaryTextColor}
        timeLeft={timeLeft}
        color={minutes === null ? restingColor : props.textColor}
      />
      <ClockHand angle={hourHandAngle(time)} length={0.4 * measures.face} width={5} color={colors.ink} />
      <ClockHand angle={minuteHand} length={0.58 * measures.face} width={3.5} color={colors.ink} />
      <SecondHand measures={measures} isMoving={isSeen} />
      {/* Beyond an hour the ring is full, and the finger goes on. */}
      <ClockCaps
        measures={measures}
        colors={colors}
        knob={minutes === null ? null : minuteHand + minutes * 6}
      />
    </>
  );
}

const opacityOf = (isBeingSet: boolean, isIdle: boolean) => {
  if (isBeingSet) return 0.9;
  return isIdle ? 0.45 : 1;
};

interface FlowersProps extends Pick<ClockPictureProps, 'size' | 'records'> {
  today: number;
  ink: string;
}

/** Apart from the rest, as it is new only once a day. */
function Flowers({ size, records, today, ink }: FlowersProps) {
  return <SessionFlowers size={size} sessions={sessionsOfDay(records, new Date(today))} ink={ink} />;
}
