export { AvatarUploader } from './AvatarUploader';
export { chatPhotosOfLastRun, pickChatPhotos, takeChatPhoto } from './chatPhotos';
export { ImageCropper } from './ImageCropper';
export { ImageSourcePicker } from './ImageSourcePicker';
export { companionPhotoOfLastRun, pickAndCropImage, pickCompanionPhoto, pickImage } from './pickPhotos';
export { ImagePreviewModal } from './viewer/ImagePreviewModal';
