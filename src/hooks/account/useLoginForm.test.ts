import { act, renderHook } from '@testing-library/react-native';
import { i18n } from '@/i18n';
import { useLoginForm } from './useLoginForm';

const mockActions = {
  clearError: jest.fn(),
  setMessage: jest.fn(),
  sendEmailCode: jest.fn(),
  signInWithEmailCode: jest.fn(),
  signInWithGoogle: jest.fn(),
  login: jest.fn(),
};
jest.mock('./useAuthActions', () => ({ useAuthActions: () => mockActions }));

beforeEach(() => {
  jest.clearAllMocks();
  mockActions.sendEmailCode.mockResolvedValue(true);
});

async function atCodeStep(email = 'ada@example.com') {
  const view = renderHook(() => useLoginForm());
  act(() => view.result.current.setEmail(email));
  await act(() => view.result.current.continueByCode());
  return view;
}

test('a code is asked for by the tidied address, which then shows everywhere', async () => {
  const { result } = await atCodeStep('  Ada@Example.com ');
  expect(mockActions.sendEmailCode).toHaveBeenCalledWith('ada@example.com');
  expect(result.current).toMatchObject({ step: 'code', email: 'ada@example.com', secondsToResend: 60 });
});

test.each([
  ['ada@example', 'auth.email_code.error.invalid_email', 0],
  ['ada@example.com', 'auth.email_code.error.send_failed', 1],
])('without a code for %s the form stays', async (email, failure, sent) => {
  mockActions.sendEmailCode.mockRejectedValue(new Error('offline'));
  const { result } = await atCodeStep(email);
  expect(result.current).toMatchObject({ step: 'email', email, failure, isSending: false });
  expect(mockActions.sendEmailCode).toHaveBeenCalledTimes(sent);
});

test('the sixth digit signs in, once', async () => {
  mockActions.signInWithEmailCode.mockResolvedValue({ id: 1 });
  const { result } = await atCodeStep();
  act(() => result.current.enterCode('12345'));
  expect(mockActions.signInWithEmailCode).not.toHaveBeenCalled();
  await act(async () => {
    result.current.enterCode('123456');
    result.current.enterCode('1234567');
  });
  expect(mockActions.signInWithEmailCode.mock.calls).toEqual([['ada@example.com', '123456']]);
});

test('a wrong code leaves empty cells and its reason until the next digit; the same code may be tried again', async () => {
  mockActions.signInWithEmailCode.mockRejectedValue(new Error('INVALID_OTP'));
  const { result } = await atCodeStep();
  await act(async () => result.current.enterCode('123456'));
  expect(result.current).toMatchObject({ code: '', failure: 'auth.email_code.error.invalid_code' });
  act(() => result.current.enterCode('1'));
  expect(result.current).toMatchObject({ code: '1', failure: null });
  await act(async () => result.current.enterCode('123456'));
  expect(mockActions.signInWithEmailCode).toHaveBeenCalledTimes(2);
});

test.each([
  ['a choice cancelled', i18n.t('errors.auth.login_cancelled'), null],
  ['a failure', 'Play services missing', 'auth.login.error.google_failed'],
])('Google: %s', async (_, reason, failure) => {
  mockActions.signInWithGoogle.mockRejectedValue(new Error(reason));
  const { result } = renderHook(() => useLoginForm());
  await act(() => result.current.signInWithGoogle());
  expect(result.current.failure).toBe(failure);
});

test('a password is never sent alone, and its refusal keeps what was typed', async () => {
  const { result } = renderHook(() => useLoginForm());
  act(() => result.current.switchStep('password'));
  act(() => result.current.setPassword('secret'));
  await act(() => result.current.signInWithPassword());
  expect(result.current.failure).toBe('auth.login.error.fields_required');
  expect(mockActions.login).not.toHaveBeenCalled();
  mockActions.login.mockRejectedValue(new Error('密码错误'));
  act(() => result.current.setEmail('Ada@example.com '));
  await act(() => result.current.signInWithPassword());
  expect(mockActions.login).toHaveBeenCalledWith({ email: 'Ada@example.com', password: 'secret' });
  expect(result.current).toMatchObject({
    email: 'Ada@example.com ',
    password: 'secret',
    failure: 'auth.login.error.invalid_password',
  });
});
