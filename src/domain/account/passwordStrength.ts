const MIN_PASSWORD_LENGTH = 8;
/** The service keeps no longer one. */
const MAX_PASSWORD_LENGTH = 128;

export const isPasswordLongEnough = (password: string): boolean => password.length >= MIN_PASSWORD_LENGTH;
export const isPasswordTooLong = (password: string): boolean => password.length > MAX_PASSWORD_LENGTH;

interface PasswordStrength {
  level: 0 | 1 | 2 | 3;
  label: 'none' | 'weak' | 'medium' | 'strong';
}

/** A guess from the password's length and kinds of characters; it decides nothing. */
export function getPasswordStrength(password: string): PasswordStrength {
  if (!password) return { level: 0, label: 'none' };
  const merits = [
    isPasswordLongEnough(password),
    password.length >= 12,
    /[a-z]/.test(password),
    /[A-Z]/.test(password),
    /[0-9]/.test(password),
    /[^a-zA-Z0-9]/.test(password),
  ];
  const score = merits.filter(Boolean).length;
  if (score <= 2) return { level: 1, label: 'weak' };
  if (score <= 4) return { level: 2, label: 'medium' };
  return { level: 3, label: 'strong' };
}
