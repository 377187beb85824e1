import { codeDigits, codeFailure, forgotPasswordPath, isValidEmail, passwordFailure } from './signInRules';

test.each([
  ['ada@example.com', true],
  ['a.b+c@mail.example.co', true],
  ['ada@example', false],
  ['ada@.com', false],
  ['ada@example.', false],
  ['a da@example.com', false],
  ['ada@@example.com', false],
])('%s is an address: %s', (text, valid) => {
  expect(isValidEmail(text)).toBe(valid);
});

test.each([
  [codeDigits, '123 45-6', '123456'],
  [codeDigits, 'G-1234567', '123456'],
  [codeDigits, '１２３４５６', '123456'],
  [codeFailure, 'TOO_MANY_ATTEMPTS', 'auth.email_code.error.too_many_attempts'],
  [codeFailure, 'TOO_MANY_REQUESTS', 'auth.login.error.unknown'],
  [codeFailure, 'Network request failed', 'auth.login.error.network'],
  [codeFailure, 'NO_ROOM', 'auth.login.error.no_room'],
  [passwordFailure, 'NO_ANSWER', 'auth.login.error.network'],
  [passwordFailure, '用户未注册', 'auth.login.error.user_not_found'],
  [passwordFailure, '登录失败：密码错误', 'auth.login.error.invalid_password'],
  [passwordFailure, 'Invalid password', 'auth.login.error.unknown'],
  [forgotPasswordPath, 'zh-HK', '/zh-HK/forgot-password'],
  [forgotPasswordPath, 'de', '/en/forgot-password'],
])('%p of %s', (rule, text, result) => {
  expect(rule(text)).toBe(result);
});
