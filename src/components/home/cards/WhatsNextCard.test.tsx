import { act, screen } from '@testing-library/react-native';
import { renderInApp } from '@/components/ui/testing';
import { useActionCardFocusStore } from '@/store/home/actionCards';
import { WhatsNextCard } from './WhatsNextCard';

jest.mock('expo-router', () => ({ useRouter: jest.fn(), useNavigation: jest.fn() }));

test('nobody is invited to ask for a card before the app has asked for one itself', async () => {
  await renderInApp(<WhatsNextCard />);
  expect(screen.queryByText('Pick a few for me')).toBeNull();
  act(() => useActionCardFocusStore.getState().setDeckLoading(false));
  screen.getByText('Pick a few for me');
});
