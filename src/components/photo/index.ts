export { AvatarUploader, type AvatarUploaderProps } from './AvatarUploader';
export { chatPhotosOfLastRun, pickChatPhotos, takeChatPhoto } from './chatPhotos';
export { ImageCropper, type ImageCropperProps } from './ImageCropper';
export { ImageSourcePicker, type ImageSourcePickerProps } from './ImageSourcePicker';
export { companionPhotoOfLastRun, pickAndCropImage, pickCompanionPhoto, pickImage } from './pickPhotos';
export { ImagePreviewModal } from './viewer/ImagePreviewModal';
