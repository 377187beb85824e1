import { granted } from '../device';
import { SharedRef } from '../expoClasses';

/** The camera in the app's own view. A code that is held before it is `phone.holdBeforeCamera('…')`. */
export const camera = () => ({
  ExpoCamera: {
    Picture: class Picture extends SharedRef {},
    Type: undefined,
    FlashMode: undefined,
    isModernBarcodeScannerAvailable: true,
    getCameraPermissionsAsync: granted,
    requestCameraPermissionsAsync: granted,
    takePicture: async (_options: object) => ({
      uri: 'file:///cache/photographed.jpg',
      width: 1200,
      height: 1600,
      format: 'jpg',
    }),
    pausePreview: async () => {},
    resumePreview: async () => {},
  },
});
