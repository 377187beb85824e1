import { type RefObject, useContext, useRef, useState } from 'react';
import type { View } from 'react-native';
import { ChatScrollContext } from '../ChatScrollContext';

export interface AnchoredToggle {
  expanded: boolean;
  toggle: () => void;
  /** For the view of the whole part. */
  anchorRef: RefObject<View | null>;
}

/** For a part that unfolds: the list brings it to its top, so that the reader sees what has opened. */
export function useAnchoredToggle(): AnchoredToggle {
  const { scrollToTopOnToggle } = useContext(ChatScrollContext);
  const anchorRef = useRef<View>(null);
  const [expanded, setExpanded] = useState(false);
  const toggle = () => {
    if (anchorRef.current) scrollToTopOnToggle(anchorRef.current);
    setExpanded(!expanded);
  };
  return { expanded, toggle, anchorRef };
}
