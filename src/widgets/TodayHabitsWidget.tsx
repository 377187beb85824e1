'use no memo';

import { FlexWidget, type HexColor, TextWidget } from 'react-native-android-widget';
import {
  WIDGET_ACTION_CHECK_HABIT,
  type WidgetHabitRow,
  type WidgetSnapshot,
} from '@/domain/widgets/widgetSnapshot';
import { GREY, type WidgetPalette, withAlpha } from './palette';
import {
  CENTERED,
  DoneMark,
  OpenMark,
  OverflowText,
  ProgressBar,
  ROW,
  RowTitle,
  WIDE_PART,
  WidgetCard,
  WidgetEmptyState,
  WidgetHeaderRow,
} from './WidgetParts';

/**
 * `maxRows` limits the habit rows alone: the header, the progress bar and the overflow line come
 * on top of it.
 */
interface Props {
  snapshot: WidgetSnapshot;
  palette: WidgetPalette;
  maxRows: number;
  widgetWidth: number;
}

/**
 * Shows one of three bodies under the header: a hint when there are no habits, a message when all
 * are done, or else the rows. With 5 habits, 2 of them done, and maxRows 3, it shows 2/5, a bar at
 * 0.4, three rows and an overflow count of 2. The bar is left out at zero habits, where the ratio
 * would divide by zero.
 */
export function TodayHabitsWidget({ snapshot: { strings, habits }, palette, maxRows, widgetWidth }: Props) {
  const total = habits.length;
  const done = habits.filter((habit) => habit.done).length;
  const countText = total > 0 ? `${done}/${total}` : null;
  // Empty when all is done and also when there are no habits, as 0 < 0 is false; that keeps both
  // rows and overflow line away from the messages.
  const rows = done < total ? habits : [];
  return (
    <WidgetCard palette={palette} uri="corvanta:///habits" label={strings.habitsTitle}>
      <WidgetHeaderRow palette={palette} title={strings.habitsTitle} countText={countText} />
      {total > 0 && <ProgressBar palette={palette} ratio={done / total} widgetWidth={widgetWidth} />}
      {total === 0 && <WidgetEmptyState palette={palette} emoji="🌱" text={strings.habitsEmpty} />}
      {total > 0 && done === total && (
        <WidgetEmptyState palette={palette} emoji="✨" text={strings.habitsAllDone} />
      )}
      {rows.slice(0, maxRows).map((habit) => (
        <HabitRow key={habit.id} habit={habit} palette={palette} />
      ))}
      {rows.length > maxRows && <OverflowText palette={palette} count={rows.length - maxRows} />}
    </WidgetCard>
  );
}

/**
 * Only the mark of an open habit can be tapped, and it sends the habit's id with the action; a
 * done row has no action, so a habit can't be unchecked here.
 */
function HabitRow({ habit, palette }: { habit: WidgetHabitRow; palette: WidgetPalette }) {
  // An empty `icon` falls back to the sparkle, but `color` gives way to the accent only when it is
  // null or undefined, and only in the done mark.
  const { id, name, icon, done, color } = habit;
  return (
    <FlexWidget style={{ ...ROW, marginBottom: 6 }}>
      <FlexWidget style={{ ...WIDE_PART, flexGap: 7 }}>
        <FlexWidget
          style={{
            ...CENTERED,
            width: 22,
            height: 22,
            borderRadius: 7,
            backgroundColor: withAlpha(color, 0.15),
          }}
        >
          <TextWidget text={icon || '✨'} allowFontScaling={false} style={{ fontSize: 13 }} />
        </FlexWidget>
        <RowTitle palette={palette} text={name} done={done} />
      </FlexWidget>
      {done ? (
        // As high as an open row, so that the rows below stay where they are.
        <FlexWidget style={{ paddingVertical: 4.5, marginLeft: 6 }}>
          <DoneMark size={17} color={(color as HexColor) ?? palette.accent} />
        </FlexWidget>
      ) : (
        <FlexWidget
          clickAction={WIDGET_ACTION_CHECK_HABIT}
          clickActionData={{ id }}
          accessibilityLabel={name}
          style={{ paddingVertical: 5, paddingLeft: 5, marginLeft: 1 }}
        >
          <OpenMark color={withAlpha(GREY, 0.5)} />
        </FlexWidget>
      )}
    </FlexWidget>
  );
}
