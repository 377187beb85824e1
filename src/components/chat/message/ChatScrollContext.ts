import { createContext } from 'react';
import type { View } from 'react-native';

interface ChatScroll {
  /** Brings a part to the list's top, when it is about to unfold or fold. */
  scrollToTopOnToggle: (part: View) => void;
  /** Leaves its top where it is, and brings it back if it ends up above the list. */
  keepTopOnToggle: (part: View) => void;
}

/** What parts of a message ask of the list around them; outside a list they get nothing. */
export const ChatScrollContext = createContext<ChatScroll>({
  scrollToTopOnToggle() {},
  keepTopOnToggle() {},
});
