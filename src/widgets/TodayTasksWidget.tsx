'use no memo';

import { FlexWidget, type HexColor, TextWidget } from 'react-native-android-widget';
import {
  WIDGET_ACTION_COMPLETE_TASK,
  type WidgetSnapshot,
  type WidgetTaskRow,
} from '@/domain/widgets/widgetSnapshot';
import { GREY, type WidgetPalette, withAlpha } from './palette';
import {
  DoneMark,
  OpenMark,
  OverflowText,
  ROW,
  RowTitle,
  WIDE_PART,
  WidgetCard,
  WidgetEmptyState,
  WidgetHeaderRow,
} from './WidgetParts';

interface Props {
  snapshot: WidgetSnapshot;
  palette: WidgetPalette;
  maxRows: number;
  showsTimes: boolean;
}

export function TodayTasksWidget({ snapshot: { strings, tasks }, palette, maxRows, showsTimes }: Props) {
  const countText = tasks.length > 0 ? String(tasks.length) : null;
  return (
    <WidgetCard palette={palette} uri="corvanta:///tasks" label={strings.tasksTitle}>
      <WidgetHeaderRow palette={palette} title={strings.tasksTitle} countText={countText} />
      {tasks.length === 0 && <WidgetEmptyState palette={palette} emoji="🎉" text={strings.tasksEmpty} />}
      {tasks.slice(0, maxRows).map((task) => (
        <TaskRow key={task.id} task={task} palette={palette} showsTime={showsTimes} />
      ))}
      {tasks.length > maxRows && <OverflowText palette={palette} count={tasks.length - maxRows} />}
    </WidgetCard>
  );
}

interface RowProps {
  task: WidgetTaskRow;
  palette: WidgetPalette;
  showsTime: boolean;
}

function TaskRow({ task: { id, title, done, time, color }, palette, showsTime }: RowProps) {
  const tick = {
    clickAction: WIDGET_ACTION_COMPLETE_TASK,
    clickActionData: { id },
    accessibilityLabel: title,
  };
  return (
    <FlexWidget style={{ ...ROW, marginBottom: 6 }}>
      <FlexWidget style={{ ...WIDE_PART, flexGap: 3 }}>
        <FlexWidget {...(!done && tick)} style={{ paddingVertical: 5, paddingRight: 5 }}>
          {done ? (
            <DoneMark size={16} color={palette.accent} />
          ) : (
            <OpenMark color={(color as HexColor) ?? palette.secondary} />
          )}
        </FlexWidget>
        <RowTitle palette={palette} text={title} done={done} />
      </FlexWidget>
      {showsTime && time && <TimePill palette={palette} time={time} />}
    </FlexWidget>
  );
}

function TimePill({ palette, time }: { palette: WidgetPalette; time: string }) {
  return (
    <FlexWidget
      style={{
        backgroundColor: withAlpha(GREY, 0.12),
        borderRadius: 7,
        paddingHorizontal: 5,
        paddingVertical: 2,
        marginLeft: 6,
      }}
    >
      <TextWidget text={time} style={{ fontSize: 11, fontWeight: '600', color: palette.secondary }} />
    </FlexWidget>
  );
}
