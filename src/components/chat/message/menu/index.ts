export { ChatMessageOverlays } from './ChatMessageOverlays';
export { extraMenuEntries } from './extraMenuEntries';
export { MessageMenu } from './MessageMenu';
export { MessagePressArea } from './MessagePressArea';
export { getMenuPosition } from './menuPosition';
export { useChatMessageInteractions } from './useChatMessageInteractions';
