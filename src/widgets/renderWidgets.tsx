'use no memo';

import type { ReactElement } from 'react';
import {
  ANDROID_HABITS_WIDGET_NAME,
  ANDROID_TASKS_WIDGET_NAME,
  type WidgetSnapshot,
} from '@/domain/widgets/widgetSnapshot';
import { DARK_PALETTE, LIGHT_PALETTE, type WidgetPalette } from './palette';
import { TodayHabitsWidget } from './TodayHabitsWidget';
import { TodayTasksWidget } from './TodayTasksWidget';
import { WidgetSetupCard } from './WidgetParts';

/** Of a placed widget, in dp. */
interface WidgetSize {
  width: number;
  height: number;
}

type Draw = (
  snapshot: WidgetSnapshot | null,
  size: WidgetSize,
) => { light: ReactElement; dark: ReactElement };

const NARROWEST_WITH_TIMES = 200;

export const renderTasksWidget: Draw = (snapshot, { width, height }) =>
  inBothThemes(snapshot, (shown, palette) => (
    <TodayTasksWidget
      snapshot={shown}
      palette={palette}
      maxRows={rowsForHeight(height, 50)}
      showsTimes={width >= NARROWEST_WITH_TIMES}
    />
  ));

export const renderHabitsWidget: Draw = (snapshot, { width, height }) =>
  inBothThemes(snapshot, (shown, palette) => (
    <TodayHabitsWidget
      snapshot={shown}
      palette={palette}
      maxRows={rowsForHeight(height, 64)}
      widgetWidth={width}
    />
  ));

/** What draws a widget, by its name on the phone. */
export const WIDGETS: ReadonlyMap<string, Draw> = new Map([
  [ANDROID_TASKS_WIDGET_NAME, renderTasksWidget],
  [ANDROID_HABITS_WIDGET_NAME, renderHabitsWidget],
]);

const ROW_HEIGHT = 31;
const FEWEST_ROWS = 3;

/** How many rows fit under what else is on a widget. */
export const rowsForHeight = (height: number, reserved: number): number =>
  Math.max(FEWEST_ROWS, Math.floor((height - reserved) / ROW_HEIGHT));

function inBothThemes(
  snapshot: WidgetSnapshot | null,
  draw: (snapshot: WidgetSnapshot, palette: WidgetPalette) => ReactElement,
) {
  const drawIn = (palette: WidgetPalette) =>
    snapshot ? draw(snapshot, palette) : <WidgetSetupCard palette={palette} />;
  return { light: drawIn(LIGHT_PALETTE), dark: drawIn(DARK_PALETTE) };
}
