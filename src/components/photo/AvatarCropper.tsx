import { ImageCropper } from './ImageCropper';
import type { useAvatarChange } from './useAvatarChange';

/** The cropper on the way of a new avatar. */
export function AvatarCropper({ change }: { change: ReturnType<typeof useAvatarChange> }) {
  const { step, confirmCrop, cancelCrop } = change;
  if (!('photo' in step)) return null;
  const { uri, width, height } = step.photo;
  return (
    <ImageCropper
      isRound
      visible={step.kind === 'cropping'}
      imageUri={uri}
      imageWidth={width}
      imageHeight={height}
      isProcessing={step.kind === 'cropping' && step.isProcessing}
      onCrop={confirmCrop}
      onCancel={cancelCrop}
    />
  );
}
