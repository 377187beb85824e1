import type { WidgetTaskHandlerProps } from 'react-native-android-widget';
import { WIDGET_ACTION_COMPLETE_TASK } from '@/domain/widgets/widgetSnapshot';
import { takeChangeWithoutApp } from '@/sync/changesWithoutApp';
import { widgetTaskHandler } from './widgetTaskHandler';

jest.mock('./sendWidgetTap', () => ({ sendWidgetTap: async () => true }));

test('the app hears at its next start of a tick that was made while it was not running', async () => {
  await widgetTaskHandler({
    widgetInfo: { widgetName: 'CorvantaTasks', widgetId: 1, width: 250, height: 300 },
    widgetAction: 'WIDGET_CLICK',
    clickAction: WIDGET_ACTION_COMPLETE_TASK,
    clickActionData: { id: '7' },
    renderWidget: jest.fn(),
  } as unknown as WidgetTaskHandlerProps);
  expect(takeChangeWithoutApp()).toBe(true);
});
