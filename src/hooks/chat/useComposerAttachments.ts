import { useEffect, useEffectEvent, useState } from 'react';
import type { MessageImage } from '@/domain/chat/chatMessage';
import {
  type ComposerAttachment,
  type ImageUploader,
  MAX_COMPOSER_IMAGES,
} from '@/domain/chat/composerAttachment';
import { onAppActive } from '@/platform/appState';
import { clock } from '@/platform/clock';
import { releaseFile } from '@/platform/localFile';
import { randomBase36 } from '@/platform/randomId';
import { cancelComposerImageUpload, startComposerImageUpload } from '@/services/chat/composerImageUpload';
import { EMPTY_COMPOSER_ATTACHMENTS, useComposerAttachmentStore } from '@/store/chat/composerAttachments';
import { resolveConversationAlias } from '@/store/chat/conversationIds';

interface Options {
  conversationKey?: string;
  uploader?: ImageUploader;
}

/** The pictures in the composer of a conversation. They are uploaded at once, so that a send doesn't wait for them. */
export function useComposerAttachments({ conversationKey, uploader }: Options) {
  const [ownKey] = useState(() => newId('composer'));
  // Asked at each use: the conversation may get its service id at any moment.
  const keyNow = () => resolveConversationAlias(conversationKey) || ownKey;
  const attachments = useComposerAttachmentStore(
    ({ byKey }) => byKey[keyNow()] ?? EMPTY_COMPOSER_ATTACHMENTS,
  );

  const upload = ({ id, localUri }: ComposerAttachment) => {
    if (uploader) void startComposerImageUpload(id, localUri, uploader);
    else store().update(id, { status: 'failed' });
  };

  const retryFailedOnce = useEffectEvent(() => {
    for (const attachment of attachments) {
      if (attachment.status !== 'failed' || attachment.autoRetried) continue;
      store().update(attachment.id, { autoRetried: true });
      upload(attachment);
    }
  });
  useEffect(() => onAppActive(retryFailedOnce), []);

  useEffect(() => () => dropImages(ownKey), [ownKey]);
  useEffect(() => {
    // They were added before the device knew which conversation this is.
    const key = resolveConversationAlias(conversationKey);
    if (key) store().migrateKey(ownKey, key);
  }, [conversationKey, ownKey]);

  return {
    attachments,
    uploadedImages: attachments.map(({ image }) => image).filter((image): image is MessageImage => !!image),
    isUploading: attachments.some(({ status }) => status === 'uploading'),
    hasFailed: attachments.some(({ status }) => status === 'failed'),

    addImages(localUris: string[]) {
      const room = Math.max(0, MAX_COMPOSER_IMAGES - imagesOf(keyNow()).length);
      const added = localUris
        .slice(0, room)
        .map((localUri): ComposerAttachment => ({ id: newId('att'), localUri, status: 'uploading' }));
      if (added.length === 0) return;
      store().add(keyNow(), added);
      added.forEach(upload);
    },
    retryImage(id: string) {
      const attachment = imagesOf(keyNow()).find((one) => one.id === id);
      if (attachment) upload(attachment);
    },
    removeImage(id: string) {
      cancelComposerImageUpload(id);
      const removed = imagesOf(keyNow()).find((one) => one.id === id);
      if (removed) releaseFile(removed.localUri);
      store().remove(id);
    },
    clearImages: () => dropImages(keyNow()),
  };
}

const store = () => useComposerAttachmentStore.getState();

const newId = (kind: 'att' | 'composer') => `${kind}-${clock.now()}-${randomBase36(7)}`;

const imagesOf = (key: string) => store().byKey[key] ?? [];

function dropImages(key: string): void {
  for (const { id, localUri } of imagesOf(key)) {
    cancelComposerImageUpload(id);
    releaseFile(localUri);
  }
  store().clear(key);
}
