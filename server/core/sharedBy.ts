/** What is made once for its owner, a service or its database, and shared by all who ask for it. */
export function sharedBy<Owner extends object, Shared>(
  make: (owner: Owner) => Shared,
): (owner: Owner) => Shared {
  const made = new WeakMap<Owner, Shared>();
  return (owner) => {
    const known = made.get(owner) ?? make(owner);
    made.set(owner, known);
    return known;
  };
}
