/** The service words its refusals in the language it was written in; these parts of them tell the cases apart. */
const includesAny =
  (...phrases: string[]) =>
  (reason: string): boolean =>
    phrases.some((phrase) => reason.includes(phrase));

/** Codes were asked for too often; the service's text says how long to wait. */
export const isRateLimit = includesAny('请等待', 'wait');

/** The code for the deletion is wrong or too old. */
export const isCodeRefusal = includesAny('验证码', 'code', 'expired', 'invalid');

export const isTakenEmail = includesAny('already', 'exists');

export const isWrongPassword = includesAny('current password', 'incorrect');
