import type { WidgetTaskHandlerProps } from 'react-native-android-widget';
import { withoutRows } from '@/domain/widgets/widgetSnapshot';
import { noteChangeWithoutApp } from '@/sync/changesWithoutApp';
import { redrawWidgets, refreshWidgets, showOnWidgets } from './refreshWidgets';
import { WIDGETS } from './renderWidgets';
import { hasSessionEnded } from './sendWidgetTap';
import { readWidgetSnapshot } from './widgetSnapshotStore';
import { isWidgetSyncRunning } from './widgetSync';
import { WIDGET_TAPS } from './widgetTaps';

/**
 * What happens to the widgets on the home screen: they are placed, resized and tapped, also while the app isn't running.
 * Android then runs the app's code without its screens and ends it after 30 seconds, so nothing here may need them, nor
 * the app's own records. A tap shows at once and is taken back when the service doesn't confirm it.
 */
export async function widgetTaskHandler(event: WidgetTaskHandlerProps): Promise<void> {
  if (event.widgetAction === 'WIDGET_DELETED') return;
  if (event.widgetAction !== 'WIDGET_CLICK') {
    draw(event);
    return emptyIfSessionEnded();
  }
  const id = String(event.clickActionData?.id ?? '');
  const tap = WIDGET_TAPS[event.clickAction ?? ''];
  if (!id || !tap) return;
  // The second of two quick taps would be one more check-in.
  if (tap.isDone(id)) return draw(event);
  const takeBack = tap.show(id);
  if (!isWidgetSyncRunning()) noteChangeWithoutApp();
  rerenderWidget(event);
  if (await tap.send(Number(id))) return;
  takeBack();
  if (isWidgetSyncRunning()) refreshWidgets();
  else rerenderWidget(event);
  await emptyIfSessionEnded();
}

/** The user may have ended it from elsewhere, as the phone is lost: nobody has to open the app for that to count. */
async function emptyIfSessionEnded(): Promise<void> {
  const snapshot = readWidgetSnapshot();
  if (snapshot && (await hasSessionEnded())) showOnWidgets(withoutRows(snapshot));
}

function draw({ widgetInfo, renderWidget }: WidgetTaskHandlerProps): void {
  const widget = WIDGETS.get(widgetInfo.widgetName)?.(readWidgetSnapshot(), widgetInfo);
  if (widget) renderWidget(widget);
}

/** The tapped one at once, then all of its name. */
function rerenderWidget(event: WidgetTaskHandlerProps): void {
  draw(event);
  void redrawWidgets(event.widgetInfo.widgetName, readWidgetSnapshot());
}
