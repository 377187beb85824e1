import { act, renderHook } from '@testing-library/react-native';
import type { MessageImage } from '@/domain/chat/chatMessage';
import type { ImageUploader } from '@/domain/chat/composerAttachment';
import { onAppActive } from '@/platform/appState';
import { useComposerAttachmentStore } from '@/store/chat/composerAttachments';
import { replaceConversationId } from '@/store/chat/conversationIds';
import { useComposerAttachments } from './useComposerAttachments';

jest.mock('expo-image', () => ({ Image: { prefetch: async () => true } }));
jest.mock('@/platform/appState', () => ({
  ...jest.requireActual('@/platform/appState'),
  onAppActive: jest.fn(() => () => {}),
}));

interface Upload {
  uri: string;
  signal?: AbortSignal;
  report: (share: number) => void;
  answer: (images: MessageImage[]) => Promise<void>;
}

const returnToApp = () => act(async () => jest.mocked(onAppActive).mock.lastCall?.[0]());

/** A composer and its uploads, in the order in which they began. */
function openComposer(conversationKey?: string) {
  const uploads: Upload[] = [];
  const uploader: ImageUploader = ([uri = ''], _conversation, { signal, onProgress } = {}) =>
    new Promise((resolve) => {
      const report = (share: number) => act(() => onProgress?.(share));
      uploads.push({ uri, signal, report, answer: (images) => act(async () => resolve(images)) });
    });
  const hook = renderHook(
    (key: string | undefined) => useComposerAttachments({ conversationKey: key, uploader }),
    {
      initialProps: conversationKey,
    },
  );
  return {
    ...hook,
    uploads,
    add: (...uris: string[]) => act(async () => hook.result.current.addImages(uris)),
    shown: () => hook.result.current.attachments.map(({ status }) => status).join(' '),
    first: () => hook.result.current.attachments[0] as (typeof hook.result.current.attachments)[0],
  };
}

const done = (name: string) => [{ url: `https://pictures/${name}` }];

beforeEach(() => {
  useComposerAttachmentStore.setState({ byKey: {} });
  jest.spyOn(console, 'warn').mockReturnValue();
});

test('nine pictures fit, three travel at a time, and one that was removed while waiting takes no place', async () => {
  const { result, uploads, add } = openComposer('nine');
  await add('1', '2', '3', '4', '5', '6', '7');
  await add('8', '9', '10', '11', '12');
  expect(result.current.attachments.map(({ localUri }) => localUri).join()).toBe('1,2,3,4,5,6,7,8,9');
  const [first, , , fourth] = result.current.attachments;
  await act(async () => result.current.removeImage(fourth?.id ?? ''));
  await act(async () => result.current.removeImage(first?.id ?? ''));
  expect(uploads[0]?.signal?.aborted).toBe(true);
  await uploads[0]?.answer(done('1'));
  await uploads[1]?.answer(done('2'));
  expect(uploads.map(({ uri }) => uri).join()).toBe('1,2,3,5,6');
  expect(result.current.uploadedImages).toEqual(done('2'));
  for (let i = 2; i < 8; i += 1) await uploads[i]?.answer(done(`${i}`));
  expect(uploads).toHaveLength(8);
  expect(result.current.isUploading).toBe(false);
});

test('the bar is full only once the service has answered, and begins anew with a retry', async () => {
  const { result, uploads, add, first } = openComposer('bar');
  await add('1');
  expect(first().progress).toBeUndefined();
  uploads[0]?.report(1);
  expect(first().progress).toBe(0.9);
  await uploads[0]?.answer([]);
  expect(first()).toMatchObject({ status: 'failed', progress: undefined });
  // Two taps: the first start ends for the second.
  for (let taps = 0; taps < 2; taps++) await act(async () => result.current.retryImage(first().id));
  uploads[0]?.report(0.5);
  await uploads[1]?.answer([]);
  expect(first()).toMatchObject({ status: 'uploading', progress: undefined });
  await uploads[2]?.answer(done('1'));
  expect(first()).toMatchObject({ status: 'done', progress: 1 });
});

test('a failed picture is tried again by itself once, when the user comes back', async () => {
  const { uploads, add, shown } = openComposer('retry');
  await add('1', '2');
  await uploads[0]?.answer([]);
  await uploads[1]?.answer([]);
  await returnToApp();
  expect(shown()).toBe('uploading uploading');
  await uploads[2]?.answer([]);
  await uploads[3]?.answer(done('2'));
  await returnToApp();
  expect(shown()).toBe('failed done');
});

test('pictures go along when the service names their conversation, and stay when the composer goes', async () => {
  const { uploads, add, shown, unmount } = openComposer('temp-1');
  await add('1');
  act(() => {
    useComposerAttachmentStore.getState().add('c1', [{ id: 'att-0', localUri: '0', status: 'done' }]);
    replaceConversationId('temp-1', 'c1');
    useComposerAttachmentStore.getState().migrateKey('temp-1', 'c1');
  });
  expect(shown()).toBe('done uploading');
  unmount();
  await uploads[0]?.answer(done('1'));
  expect(openComposer('c1').shown()).toBe('done done');

  const nameless = openComposer();
  await nameless.add('1');
  nameless.unmount();
  expect(nameless.uploads[0]?.signal?.aborted).toBe(true);
  expect(Object.keys(useComposerAttachmentStore.getState().byKey)).toEqual(['c1']);

  const early = openComposer();
  await early.add('1');
  early.rerender('c2');
  await early.uploads[0]?.answer(done('1'));
  expect(early.shown()).toBe('done');
});
