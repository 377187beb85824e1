import { explainEmailRefusal, explainPasswordRefusal } from './accountRefusals';

test.each([
  [
    explainPasswordRefusal,
    { message: 'The current password is incorrect' },
    'change_password.error.wrong_current',
  ],
  [explainPasswordRefusal, { message: 'No', code: 'CREDENTIAL_ACCOUNT_NOT_FOUND' }, 'controls.no_password'],
  [explainPasswordRefusal, { message: 'Password too long' }, undefined],
  [explainEmailRefusal, { message: 'This e-mail already has an account' }, 'change_email.error.email_exists'],
  [explainEmailRefusal, { code: 'USER_ALREADY_EXISTS' }, undefined],
  [
    explainEmailRefusal,
    { code: 'SAME_EMAIL', message: 'This is your e-mail address already' },
    'change_email.error.same_email',
  ],
])('%p of %j', (explain, refusal, title) => {
  expect(explain(refusal)?.title).toBe(title);
});
