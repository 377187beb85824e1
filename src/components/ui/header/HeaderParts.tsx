import { useRoute } from 'expo-router';
import { type ReactNode, useLayoutEffect } from 'react';
import { create } from 'zustand';

interface Parts {
  title?: ReactNode;
  left?: ReactNode;
  right?: ReactNode;
}

/** By the keys of the routes that are open. */
const usePartsOf = create<Record<string, Parts | undefined>>(() => ({}));

/**
 * What a screen puts into the `HeaderPlace`s of its header. As options of its stack they would draw everything that is
 * open once more, at the first drawing and at each change.
 */
export function HeaderParts({ title, left, right }: Parts) {
  const { key } = useRoute();
  useLayoutEffect(() => usePartsOf.setState({ [key]: { title, left, right } }), [key, title, left, right]);
  useLayoutEffect(() => () => usePartsOf.setState({ [key]: undefined }), [key]);
  return null;
}

/** Shows what the screen has for this place, and `children` while that is nothing. */
export function HeaderPlace({ of, children }: { of: keyof Parts; children?: ReactNode }) {
  const { key } = useRoute();
  return usePartsOf((partsOf) => partsOf[key]?.[of]) ?? children;
}

export const ScreensTitle = () => <HeaderPlace of="title" />;
export const ScreensButtons = () => <HeaderPlace of="right" />;
