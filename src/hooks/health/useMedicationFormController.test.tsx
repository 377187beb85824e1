import { act } from '@testing-library/react-native';
import { renderInApp } from '@/components/ui/testing';
import type { AppUser } from '@/domain/account/appUser';
import { getTodayString } from '@/domain/calendar/dateKeys';
import type { MedicationPlan } from '@/domain/health/medication';
import { apiClient } from '@/services/http/apiClient';
import { useAuthStore } from '@/store/account/auth';
import { medicationPlans } from '@/sync/health/medicationPlans';
import { type MedicationFormController, useMedicationFormController } from './useMedicationFormController';

jest.mock('expo-router', () => ({
  ...jest.requireActual('expo-router'),
  useRouter: () => ({ canGoBack: () => true, back: () => {} }),
  useNavigation: () => ({ isFocused: () => true }),
  useFocusEffect: (effect: () => void) => jest.requireActual('react').useEffect(effect, [effect]),
}));

let form: MedicationFormController;

function Form() {
  form = useMedicationFormController('7');
  return null;
}

test.each(['the form is open', 'the form waits to be opened again'])(
  'a time that is added to a plan is saved with its day, beside what another device adds while %s',
  async (when) => {
    useAuthStore.setState({ user: { id: 'u1' } as AppUser });
    const plan = { id: 7, name: 'Iron', frequency: 'daily', times: ['morning', '10:00'] } as MedicationPlan;
    const told = (data: MedicationPlan) => ({ data: { success: true, data } }) as never;
    const get = jest.spyOn(apiClient, 'get').mockResolvedValue(told(plan));
    const put = jest.spyOn(apiClient, 'put').mockResolvedValue(told(plan));
    await medicationPlans.takeIn([plan]);
    const { unmount } = await renderInApp(<Form />);
    act(() => form.toggleTime('20:00'));
    act(() => form.toggleTime('08:00'));
    const clientUpdatedAt = new Date(Date.now() + 5000).toISOString();
    const times = ['morning', '10:00', '12:00'];
    const newest = { ...plan, times, timesSince: { '12:00': '2026-05-01' }, clientUpdatedAt };
    get.mockResolvedValue(told(newest));
    if (when !== 'the form is open') {
      unmount();
      await medicationPlans.takeIn([newest]);
      await renderInApp(<Form />);
    }
    await act(async () => form.save());
    const sent = put.mock.lastCall?.[1] as MedicationPlan;
    expect(sent).toMatchObject({
      times: ['10:00', '12:00', '20:00'],
      timesSince: { '12:00': '2026-05-01', '20:00': getTodayString() },
    });
    expect(String(sent.clientUpdatedAt) >= clientUpdatedAt).toBe(true);
  },
);
