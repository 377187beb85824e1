export { ChatMessageList } from './ChatMessageList';
export type { ChatMessageListProps } from './types';
