import { act } from '@testing-library/react-native';
import { renderInApp } from '@/components/ui/testing';
import type { AppUser } from '@/domain/account/appUser';
import { flushPersisted } from '@/platform/persistStorage';
import { apiClient } from '@/services/http/apiClient';
import { useAuthStore } from '@/store/account/auth';
import { useCategoryForm } from '../household/useCategoryForm';
import { useFridgeForm } from '../household/useFridgeForm';
import { useSubscriptionForm } from '../subscriptions/useSubscriptionForm';

jest.mock('@/services/http/apiClient', () => ({ apiClient: { get: jest.fn(), post: jest.fn() } }));
jest.mock('expo-router', () => ({
  ...jest.requireActual('expo-router'),
  useRouter: () => ({ canGoBack: () => true, back: () => {} }),
  useNavigation: () => ({ isFocused: () => true }),
  useFocusEffect: (effect: () => void) => jest.requireActual('react').useEffect(effect, [effect]),
}));

afterAll(flushPersisted);

const served = async () => ({ data: { success: true, data: { id: 7, name: 'Milk' } } });
const refused = async () => ({ data: { success: false, error: 'No' } });
const never = () => new Promise(() => {});

let form: { state: { name: string }; type(name: string): void; save(): void };

function Food() {
  const { state, handleNameChange: type, handleSubmit: save } = useFridgeForm();
  form = { state, type, save };
  return null;
}

function Drawer() {
  const { state, setters, handleSave: save } = useCategoryForm();
  form = { state, type: setters.setName, save };
  return null;
}

function Bill() {
  const { formData: state, setters, handleSave: save } = useSubscriptionForm(0);
  const type = (name: string) => {
    setters.setName(name);
    setters.setPrice('9');
  };
  form = { state, type, save };
  return null;
}

test.each([
  ['was saved', Food, served, ''],
  ['is on its way when the app is ended', Drawer, never, ''],
  ['was refused', Bill, refused, 'Milk'],
])('after something new that %s, the next form holds what it should', async (_, Form, answer, left) => {
  useAuthStore.setState({ user: { id: 'u1' } as AppUser });
  jest.mocked(apiClient.post).mockImplementation(answer as never);
  const { unmount } = await renderInApp(<Form />);
  act(() => form.type('Milk'));
  await act(async () => {
    form.save();
    await new Promise((resolve) => setTimeout(resolve, 100));
  });
  unmount();
  await renderInApp(<Form />);
  expect(form.state.name).toBe(left);
});
