export { ChatMessageOverlays } from './ChatMessageOverlays';
export { extraMenuEntries } from './extraMenuEntries';
export { MessagePressArea } from './MessagePressArea';
export { useChatMessageInteractions } from './useChatMessageInteractions';
