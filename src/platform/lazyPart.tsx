import { type ComponentType, createElement } from 'react';
import { laterCode } from './laterCode';

/** A part that the first screen does without. Until its code is there, `Place` keeps its room. */
export function lazyPart<P extends object>(
  fetch: () => Promise<ComponentType<P>>,
  Place: ComponentType<P> = Nothing,
) {
  const { load, useCode } = laterCode(fetch);
  function LazyPart(props: P) {
    const fetched = useCode();
    return createElement(fetched && 'code' in fetched ? fetched.code : Place, props);
  }
  return Object.assign(LazyPart, { load });
}

const Nothing = () => null;
