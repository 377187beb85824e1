import { Redirect } from 'expo-router';

/** A first sign-in makes the account, so there is no form of its own. */
export function RegisterScreen() {
  return <Redirect href="/login" />;
}
