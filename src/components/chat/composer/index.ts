export { ChatFloatingInputArea } from './ChatFloatingInputArea';
export { ChatInput, type ChatInputProps } from './ChatInput';
export { useFloatingInputHeight } from './useFloatingInputHeight';
