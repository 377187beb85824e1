import { onSignOutWipe } from '@/services/auth/signOutWipe';
import { accountInForce } from './accountInForce';

let departures = 0;
onSignOutWipe(() => {
  departures += 1;
});

/** Answers whether the user is still there for whom the work now begins. */
export function usersWork(): () => boolean {
  const begun = departures;
  return () => begun === departures;
}

/**
 * Waits for a step of a turn. Once the user has left meanwhile it waits for ever: of what was under way for them,
 * nothing goes out or is shown under the next one.
 */
export function whileUserStays<T>(step: Promise<T>): Promise<T> {
  const isStillThere = usersWork();
  return new Promise((resolve, reject) => {
    step.then(
      (result) => isStillThere() && resolve(result),
      (error) => isStillThere() && reject(error),
    );
  });
}

/** The last look before a turn goes out: while one user takes the place of another, the session is already the next one's. */
export function assertUserThere(): void {
  if (!accountInForce()) throw new Error();
}
