export type Clear = () => unknown;

/** What running modules hold of the user who leaves. */
export const clearsAtSignOut = new Set<Clear>();
/** What they hold for that user's return. */
export const clearsForOthers = new Set<Clear>();
/** What has to be in order before it is set aside for them. */
export const readiesForOthers = new Set<Clear>();
/** How they take in what was set aside for the user who returns. */
export const readsAtReturn = new Set<Clear>();
/** How stores take in what they had not sent when their user signed out. */
export const readsOfUnsent = new Set<Clear>();

/**
 * Clears what a module holds of its user in memory, such as an answer or a timer, when they sign out. Stores made by
 * `userStore` are cleared without it, and so are records.
 */
export const onSignOutWipe = (clear: Clear): (() => void) => add(clearsAtSignOut, clear);

/**
 * The same for what waits for its user's return: it goes when somebody else signs in. What has a record is then read again
 * for the one who comes.
 */
export function onOtherUser(clear: Clear, readAgain: Clear = () => {}): () => void {
  const endings = [add(clearsForOthers, clear), add(readsAtReturn, readAgain)];
  return () => {
    for (const end of endings) end();
  };
}

/** Brings records into the state in which they may wait, before they are set aside for another user. */
export const beforeSetAside = (ready: Clear): (() => void) => add(readiesForOthers, ready);

/** Reads a store's record again in which `unsentPartOf` has put what the user had not sent. */
export const onUnsentBack = (readAgain: Clear): (() => void) => add(readsOfUnsent, readAgain);

function add(clears: Set<Clear>, clear: Clear): () => void {
  clears.add(clear);
  return () => {
    clears.delete(clear);
  };
}
