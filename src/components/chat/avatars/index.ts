export { AIAvatar, RAVEN } from './AIAvatar';
export { UserAvatar } from './UserAvatar';
export { AVATAR_GAP, useChatAvatarSize } from './useChatAvatarSize';
