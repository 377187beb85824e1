export { useAccountDelete } from './useAccountDelete';
export { useAvatarUpload } from './useAvatarUpload';
export { useEmailVerification } from './useEmailVerification';
