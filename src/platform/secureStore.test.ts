import * as SecureStore from 'expo-secure-store';
import { secureStore } from './secureStore';

jest.mock('expo-secure-store', () => ({
  getItem: jest.fn(),
  setItem: jest.fn(),
  deleteItemAsync: jest.fn(),
}));
const decrypt = jest.mocked(SecureStore.getItem);

test('a secret is decrypted once, but a locked store is asked again', () => {
  decrypt.mockReturnValueOnce(null);
  expect(secureStore.getItem('cookie')).toBeNull();
  decrypt.mockImplementationOnce(() => {
    throw new Error('locked');
  });
  expect(() => secureStore.getItem('cookie')).toThrow('locked');
  decrypt.mockReturnValue('a=1');
  expect([secureStore.getItem('cookie'), secureStore.getItem('cookie')]).toEqual(['a=1', 'a=1']);
  expect(decrypt).toHaveBeenCalledTimes(3);
});

test('what was written or deleted since counts', () => {
  decrypt.mockReturnValue('old');
  secureStore.getItem('user');
  secureStore.setItem('user', 'new');
  expect(secureStore.getItem('user')).toBe('new');
  jest.mocked(SecureStore.setItem).mockImplementationOnce(() => {
    throw new Error('refused');
  });
  expect(() => secureStore.setItem('user', 'newer')).toThrow('refused');
  expect(secureStore.getItem('user')).toBe('new');
  decrypt.mockReturnValue(null);
  void secureStore.deleteItem('user');
  expect(secureStore.getItem('user')).toBeNull();
});
