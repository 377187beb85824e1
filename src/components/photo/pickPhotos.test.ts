import { showAlert } from '@/components/ui/dialogs';
import * as photos from '@/platform/photos';
import { pickAndCropImage, pickCompanionPhoto } from './pickPhotos';

jest.mock('@/platform/photos');
jest.mock('@/components/ui/dialogs', () => ({ showAlert: jest.fn() }));

const phone = jest.mocked(photos);
const small = { uri: 'file:///small.jpg', width: 1024, height: 768 };

beforeEach(() => {
  phone.askForPhotoLibrary.mockResolvedValue('granted');
  phone.saveAsJpeg.mockReset().mockResolvedValue(small);
});

test.each([
  [4000, { width: 1024 }],
  [800, undefined],
])('a companion photo %i pixels wide is sent as a JPEG of at most 1024', async (width, size) => {
  phone.pickPhoto.mockResolvedValue({ uri: 'file:///big.png', width, height: 600, fileName: 'IMG_1.png' });
  await expect(pickCompanionPhoto()).resolves.toMatchObject({ ...small, fileName: 'companion.jpg' });
  expect(phone.saveAsJpeg).toHaveBeenCalledWith('file:///big.png', { size });
});

test('going back or refusing access picks nothing; a failure says so', async () => {
  phone.pickSquarePhoto.mockResolvedValueOnce(null);
  await expect(pickAndCropImage()).resolves.toBeNull();
  phone.askForPhotoLibrary.mockResolvedValueOnce('blocked');
  await expect(pickAndCropImage()).resolves.toBeNull();
  expect(showAlert).toHaveBeenCalledTimes(1);
  phone.pickSquarePhoto.mockRejectedValueOnce(new Error('E_PICKER'));
  await expect(pickAndCropImage()).rejects.toThrow("Couldn't select the image. Please try again.");
});
