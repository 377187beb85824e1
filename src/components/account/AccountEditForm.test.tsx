import { act, fireEvent, screen } from '@testing-library/react-native';
import { renderInApp } from '@/components/ui/testing';
import type { AppUser } from '@/domain/account/appUser';
import { AccountEditForm } from './AccountEditForm';

let mockFinishUpload: (avatarUrl: string) => void;
jest.mock('@/components/photo', () => ({
  AvatarUploader: ({ onUploadComplete }: { onUploadComplete: typeof mockFinishUpload }) => {
    mockFinishUpload = onUploadComplete;
    return null;
  },
}));

const user = { id: 1, nickname: 'Ada', email: 'ada@corvanta.example', updatedAt: '1' } as AppUser;
const [onSave, onCancel] = [jest.fn(async () => {}), jest.fn()];
const form = (shown = user) => <AccountEditForm visible user={shown} onSave={onSave} onCancel={onCancel} />;
const press = (name: string) => act(async () => fireEvent.press(screen.getByRole('button', { name })));
const nickname = () => screen.getByLabelText('Nickname');

beforeEach(() => jest.clearAllMocks());

test.each([
  ['   ', 'ada@corvanta.example', 'Nickname cannot be empty'],
  ['Ada', ' ', 'Email cannot be empty'],
  ['Ada', ' ada@corvanta.example', 'Invalid email format'],
  ['Ada', 'ada@corvanta', 'Invalid email format'],
])('the name "%s" with the address "%s" is refused', async (name, email, refusal) => {
  await renderInApp(form());
  fireEvent.changeText(nickname(), name);
  fireEvent.changeText(screen.getByLabelText('Email'), email);
  await press('Save');
  screen.getByText(refusal);
  expect(onSave).not.toHaveBeenCalled();
});

test('typed text outlasts news about the user, and gives way to their changed name and to Cancel', async () => {
  const { rerender } = await renderInApp(form());
  fireEvent.changeText(nickname(), 'Ada L.');
  rerender(form({ ...user, avatarUrl: 'https://files/from-another-device.jpg' }));
  expect(nickname().props.value).toBe('Ada L.');
  await press('Cancel');
  expect(nickname().props.value).toBe('Ada');
  rerender(form({ ...user, nickname: 'Augusta' }));
  expect(nickname().props.value).toBe('Augusta');
});

test('a new avatar is saved with the texts as they stand when it arrives, and closes the form', async () => {
  await renderInApp(form());
  const finishUpload = mockFinishUpload;
  fireEvent.changeText(nickname(), ' Ada L. ');
  await act(async () => finishUpload('https://files/new.jpg'));
  expect(onSave).toHaveBeenCalledWith({
    nickname: 'Ada L.',
    email: user.email,
    avatarUrl: 'https://files/new.jpg',
  });
  screen.getByText('Avatar Updated');
  expect(onCancel).toHaveBeenCalledTimes(1);
});
