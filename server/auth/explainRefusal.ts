import { APIError } from 'better-auth/api';

/** The library hides why it refuses; the app's messages tell the cases apart by these texts. */
export function explainRefusal(
  error: APIError,
  { isUser, isCodeGone }: { isUser: boolean; isCodeGone: boolean },
): APIError {
  const code = error.body?.code;
  if (code === 'INVALID_EMAIL_OR_PASSWORD') {
    return new APIError('UNAUTHORIZED', { code, message: isUser ? '密码错误' : '用户未注册' });
  }
  // Used already, or given up after too many tries: no other digits will do either.
  if (code === 'INVALID_OTP' && isCodeGone) {
    return new APIError('BAD_REQUEST', { code: 'OTP_EXPIRED', message: 'This code is no longer valid' });
  }
  if (code === 'INVALID_PASSWORD') {
    return new APIError('BAD_REQUEST', { code, message: 'The current password is incorrect' });
  }
  if (code === 'CREDENTIAL_ACCOUNT_NOT_FOUND') {
    const message = 'This account has no password yet. “Forgot Password?” on the sign-in screen sets one.';
    return new APIError('BAD_REQUEST', { code, message });
  }
  return error;
}
