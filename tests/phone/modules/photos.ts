import { type Device, granted } from '../device';
import { SharedObject, SharedRef } from '../expoClasses';

/** Choosing, cutting, reading and sharing pictures. */
export const photos = (_device: Device) => ({
  ExponentImagePicker: {
    getCameraPermissionsAsync: granted,
    requestCameraPermissionsAsync: granted,
    getMediaLibraryPermissionsAsync: granted,
    requestMediaLibraryPermissionsAsync: granted,
    launchCameraAsync: async () => chosen('camera.jpeg'),
    launchImageLibraryAsync: async () => chosen('library.jpeg'),
    getPendingResultAsync: async () => null as ReturnType<typeof chosen> | null,
  },
  ExpoImageManipulator: { Context: Manipulation, Image: Picture, manipulate: () => new Manipulation() },
  ExpoImage: { Image: Picture, prefetch: async () => true },
  FileSystem: {
    FileSystemFile: PhoneFile,
    FileSystemDirectory: class FileSystemDirectory extends PhoneFile {
      create(_options: object): void {}
    },
    FileSystemDownloadTask: class FileSystemDownloadTask extends SharedObject {},
    FileSystemUploadTask: class FileSystemUploadTask extends SharedObject {},
    FileSystemWatcher: class FileSystemWatcher extends SharedObject {},
    documentDirectory: 'file:///documents/',
    cacheDirectory: 'file:///cache/',
    bundleDirectory: 'asset:///',
    downloadFileAsync: async (_url: string, to: { uri: string }) => to.uri,
  },
  RNViewShot: {
    captureRef: async (_view: number, _options: object) => 'file:///cache/view.png',
    captureScreen: async (_options: object) => 'file:///cache/screen.png',
    releaseCapture(_uri: string): void {},
  },
  ExpoSharing: { isAvailableAsync: undefined, shareAsync: async (_uri: string, _options: object) => {} },
});

const chosen = (fileName: string) => ({
  canceled: false,
  assets: [
    {
      uri: `file:///cache/${fileName}`,
      fileName,
      width: 1200,
      height: 800,
      type: 'image',
      mimeType: 'image/jpeg',
    },
  ],
});

class Picture extends SharedRef {
  async saveAsync() {
    return { uri: 'file:///cache/cut.jpeg', width: 1024, height: 1024 };
  }
}

class Manipulation extends SharedObject {
  crop(_frame: object) {
    return this;
  }
  resize(_size: object) {
    return this;
  }
  rotate(_degrees: number) {
    return this;
  }
  async renderAsync() {
    return new Picture();
  }
}

/** What stands in every file: the photo of a red pill. */
export const FILE_BYTES = Uint8Array.from(
  Buffer.from(
    `/9j/2wBDABALDA4MChAODQ4SERATGCgaGBYWGDEjJR0oOjM9PDkzODdASFxOQERXRTc4UG1RV19iZ2hnPk1xeXBkeFxlZ2P/
    2wBDARESEhgVGC8aGi9jQjhCY2NjY2NjY2NjY2NjY2NjY2NjY2NjY2NjY2NjY2NjY2NjY2NjY2NjY2NjY2NjY2NjY2P/wAAR
    CAAgACADASIAAhEBAxEB/8QAFgABAQEAAAAAAAAAAAAAAAAABwMA/8QAIBAAAwACAQUBAQAAAAAAAAAAAQIDAARRERIhMkFx
    of/EABYBAQEBAAAAAAAAAAAAAAAAAAADBP/EABsRAAEEAwAAAAAAAAAAAAAAAAEAAgMEERIh/9oADAMBAAIRAxEAPwBAydbS
    gvdaqTXl2AH9zXqIQpZvWalj+AdcON7ctvbLXuxLE+B8UcDJvfqtdasZye4ASPK0rr3RqlF5RgR/Mphpo7ltHZW8GIYHyPjD
    g4jwqt4TqvrRQw/COuGP2SzWMBHcgrXkt4Ui3rRSp/COmHG9pW0NloXUhgfB+MORiXk6xlde20kovDqCMPZslayYCeZBRxo6
    Vt/ZWEFJYnyfijk4jwksITkvrNQo/AOmaUZQXtjJJrwigDKYYzVLNkzkcwAv/9k=`,
    'base64',
  ),
);

class PhoneFile extends SharedObject {
  constructor(readonly uri: string) {
    super();
  }
  validatePath(): void {}
  async bytes() {
    return FILE_BYTES;
  }
  get exists() {
    return true;
  }
  delete(): void {}
}
