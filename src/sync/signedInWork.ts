import { runPart } from '@/platform/runPart';
import { accountInForce, onAccountChange } from './accountInForce';
import { signedInParts } from './signedInParts';

/**
 * Starts the data side of the app, which from then on follows the account: its parts begin with each user and end
 * with them. Returns the function that ends it all.
 */
export function runSignedInWork(): () => void {
  let account: string | null = null;
  let endings: (() => void)[] = [];
  const changeTo = (next: string | null) => {
    if (next === account) return;
    account = next;
    for (const end of endings) end();
    endings = next === null ? [] : Object.entries(signedInParts).map(([name, load]) => runPart(name, load));
  };
  const stop = onAccountChange(() => changeTo(accountInForce()));
  changeTo(accountInForce());
  return () => {
    stop();
    changeTo(null);
  };
}
