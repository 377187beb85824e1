import { AppState } from 'react-native';
import type { AppUser } from '@/domain/account/appUser';
import { replaceClock } from '@/platform/clock';
import { useAuthStore } from '@/store/account/auth';
import { refreshWidgets } from './refreshWidgets';
import { initWidgetSync } from './widgetSync';

jest.mock('./refreshWidgets', () => ({ refreshWidgets: jest.fn() }));

test('the widgets are drawn at once as the user leaves the app or signs out', () => {
  const listen = jest.spyOn(AppState, 'addEventListener');
  const putBack = replaceClock({ setTimeout: () => 0 as never });
  initWidgetSync();
  for (const [, tell] of listen.mock.calls) tell('background');
  expect(refreshWidgets).toHaveBeenCalledTimes(1);
  useAuthStore.setState({ user: { id: 'ada' } as AppUser });
  useAuthStore.getState().clearUser();
  expect(refreshWidgets).toHaveBeenCalledTimes(2);
  putBack();
});
