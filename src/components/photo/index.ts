export { AvatarUploader, type AvatarUploaderProps } from './AvatarUploader';
export { ImageCropper, type ImageCropperProps } from './ImageCropper';
export { ImageSourcePicker, type ImageSourcePickerProps } from './ImageSourcePicker';
export { pickAndCropImage, pickCompanionPhoto, pickImage } from './pickPhotos';
