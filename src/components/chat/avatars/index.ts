export { AI_AVATAR_URL, AIAvatar } from './AIAvatar';
export { UserAvatar } from './UserAvatar';
export { AVATAR_GAP, useChatAvatarSize } from './useChatAvatarSize';
