/**
 * What can be done with a message. `useChatMessageInteractions` holds what is open above it, at most one thing, and
 * `ChatMessageOverlays` draws that. A new entry of the menu goes into `OpenMenu`, and one that only some screens offer
 * into `extraMenuEntries`.
 */

export { ChatMessageOverlays } from './ChatMessageOverlays';
export { extraMenuEntries } from './extraMenuEntries';
export { MessageMenu } from './MessageMenu';
export { MessagePressArea } from './MessagePressArea';
export { getMenuPosition } from './menuPosition';
export { useChatMessageInteractions } from './useChatMessageInteractions';
