import { act } from '@testing-library/react-native';
import { renderInApp } from '@/components/ui/testing';
import type { AppUser } from '@/domain/account/appUser';
import { clearsAtSignOut } from '@/services/auth/signOutWipe';
import { updateUserProfile } from '@/services/userService';
import { useAuthStore } from '@/store/account/auth';
import { useUserSwitch } from './useUserSwitch';

jest.mock('@/services/userService');
const update = jest.mocked(updateUserProfile);

const ann = { id: 1, nickname: 'Ann', dailyReportEnabled: true } as AppUser;
const onFailure = jest.fn();
let switches: ReturnType<typeof useUserSwitch>;
function Screen() {
  switches = useUserSwitch(onFailure);
  return null;
}

/** Turns the daily report off; the request waits for its answer. */
async function turnOff() {
  useAuthStore.setState({ user: ann });
  await renderInApp(<Screen />);
  const answer = { resolve: (_: AppUser) => {}, reject: (_: Error) => {} };
  update.mockReset().mockReturnValueOnce(
    new Promise((resolve, reject) => {
      Object.assign(answer, { resolve, reject });
    }),
  );
  await act(async () => void switches.turn('dailyReportEnabled', false));
  expect(switches.isOn('dailyReportEnabled')).toBe(false);
  return answer;
}

test('a switch that fails goes back alone', async () => {
  const answer = await turnOff();
  act(() => useAuthStore.getState().setUser({ ...ann, nickname: 'Annie', mealRecipeEnabled: true }));
  await act(async () => answer.reject(new Error('No')));
  expect(useAuthStore.getState().user).toEqual({ ...ann, nickname: 'Annie', mealRecipeEnabled: true });
  expect(onFailure).toHaveBeenCalledTimes(1);
});

test('a request that the sign-out ends brings nobody back', async () => {
  const answer = await turnOff();
  act(() => {
    for (const clear of clearsAtSignOut) clear();
    useAuthStore.setState({ user: null });
  });
  await act(async () => answer.reject(new Error('Aborted')));
  expect(useAuthStore.getState().user).toBeNull();
});

test('an answer from before the tap does not turn it back, and a second tap waits', async () => {
  const answer = await turnOff();
  await act(async () => {
    useAuthStore.getState().setUser({ ...ann, nickname: 'Annie' });
    void switches.turn('dailyReportEnabled', true);
  });
  expect([switches.isOn('dailyReportEnabled'), update.mock.calls.length]).toEqual([false, 1]);
  await act(async () => answer.resolve(ann));
  expect(useAuthStore.getState().user).toEqual({ ...ann, nickname: 'Annie', dailyReportEnabled: false });
});
