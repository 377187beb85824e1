import { AppState } from 'react-native';
import { replaceClock } from '@/platform/clock';
import { refreshWidgets } from './refreshWidgets';
import { initWidgetSync } from './widgetSync';

jest.mock('./refreshWidgets', () => ({ refreshWidgets: jest.fn() }));

test('the widgets are drawn as the user leaves the app, when its timers stand still', () => {
  const listen = jest.spyOn(AppState, 'addEventListener');
  const putBack = replaceClock({ setTimeout: () => 0 as never });
  initWidgetSync();
  for (const [, tell] of listen.mock.calls) tell('background');
  expect(refreshWidgets).toHaveBeenCalledTimes(1);
  putBack();
});
