import { useState } from 'react';

/**
 * State that belongs to one message, such as whether it is unfolded. Lists use their rows again: for another message it
 * begins anew, while the row keeps its views.
 */
export function useRowState<Value>(
  rowKey: string | undefined,
  first: Value,
): [Value, (value: Value) => void] {
  const [held, setHeld] = useState({ rowKey, value: first });
  const value = held.rowKey === rowKey ? held.value : first;
  return [value, (next) => setHeld({ rowKey, value: next })];
}
