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

test('a time that is added to a plan is saved with its day, so that nobody missed it before', async () => {
  useAuthStore.setState({ user: { id: 'u1' } as AppUser });
  const plan = { id: 7, name: 'Iron', frequency: 'daily', times: ['08:00'] } as MedicationPlan;
  jest.spyOn(apiClient, 'get').mockResolvedValue({ data: { success: true, data: [plan] } } as never);
  await medicationPlans.takeIn([plan]);
  const update = jest.spyOn(medicationPlans, 'update').mockResolvedValue(undefined as never);
  await renderInApp(<Form />);
  act(() => form.toggleTime('20:00'));
  await act(async () => form.save());
  expect(update).toHaveBeenCalledWith(7, {
    times: ['08:00', '20:00'],
    timesSince: { '20:00': getTodayString() },
  });
});
