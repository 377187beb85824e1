/*
 * Shows the attached pictures in a row that scrolls sideways, each with its state and a cross to
 * remove it. It keeps no state: the list comes from the caller, and a press only reports the
 * picture's id through `onRetry` or `onRemove`. Once the caller passes a changed list, the strip
 * follows.
 */
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Spinner } from '@/components/shell/Spinner';
import { Glyph } from '@/components/ui/glyphs';
import { Image } from '@/components/ui/image';
import { SPACE } from '@/components/ui/theme';
import type { ComposerAttachment } from '@/domain/chat/composerAttachment';
import { KEEPS_KEYBOARD } from './keepKeyboard';

interface ImageStripProps {
  attachments: ComposerAttachment[];
  onRetry: (id: string) => void;
  onRemove: (id: string) => void;
}

/** The pictures that go with the next message, and how far each one is on its way. */
export function ImageStrip({ attachments, onRetry, onRemove }: ImageStripProps) {
  return (
    <ScrollView
      horizontal
      keyboardShouldPersistTaps="always"
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
      contentContainerStyle={styles.pictures}
    >
      {attachments.map((attachment) => (
        <Picture key={attachment.id} attachment={attachment} onRetry={onRetry} onRemove={onRemove} />
      ))}
    </ScrollView>
  );
}

interface PictureProps extends Omit<ImageStripProps, 'attachments'> {
  attachment: ComposerAttachment;
}

/**
 * The status steers the whole tile. A failed picture is a button that tries again; in the other
 * states it is an image that takes no press. The veil lies over all that aren't done, with a
 * spinner while uploading and a refresh sign after a failure.
 */
function Picture({ attachment: { id, localUri, status, progress }, onRetry, onRemove }: PictureProps) {
  const { t } = useLocalization();
  const hasFailed = status === 'failed';
  const isUploading = status === 'uploading';
  // The cross is a sibling of the picture and not within it, so it works in every state, even
  // while the picture is disabled. The bar needs a known `progress`, a share from 0 to 1: 0.426
  // gives a width of 43%. At 0 the empty track is shown, while undefined leaves it out.
  return (
    <View>
      <Pressable
        {...KEEPS_KEYBOARD}
        role={hasFailed ? 'button' : 'img'}
        aria-label={t(LABELS[status])}
        aria-busy={isUploading}
        disabled={!hasFailed}
        onPress={() => onRetry(id)}
        style={styles.picture}
      >
        <Image source={{ uri: localUri }} alt="" contentFit="cover" style={StyleSheet.absoluteFill} />
        {status === 'done' ? null : (
          <View style={styles.overlay}>
            {isUploading ? (
              <Spinner size="small" color="#FFFFFF" />
            ) : (
              <Glyph family="rounded" name="refresh" size={22} color="#FFFFFF" />
            )}
          </View>
        )}
        {isUploading && progress !== undefined ? (
          <View style={styles.track}>
            <View style={[styles.bar, { width: `${Math.round(progress * 100)}%` }]} />
          </View>
        ) : null}
      </Pressable>
      <Pressable
        {...KEEPS_KEYBOARD}
        role="button"
        aria-label={t('chat.ux.a11y_remove_image')}
        hitSlop={6}
        onPress={() => onRemove(id)}
        style={styles.remove}
      >
        <Glyph family="rounded" name="close" size={13} color="#FFFFFF" />
      </Pressable>
    </View>
  );
}

/**
 * Needs an entry for each status, as `Picture` looks its label up here. `as const` keeps the keys
 * as literal types instead of plain strings.
 */
const LABELS = {
  uploading: 'chat.ux.image_uploading_hint',
  failed: 'chat.ux.a11y_retry_image_upload',
  done: 'chat.ux.a11y_image',
} as const;

/**
 * `overflow: 'hidden'` on the picture cuts image, veil and bar to its round corners. `flexGrow: 0`
 * keeps the strip from taking more height than its pictures need.
 */
const styles = StyleSheet.create({
  strip: { flexGrow: 0, marginBottom: SPACE.s },
  pictures: { gap: SPACE.s },
  picture: { width: 64, height: 64, borderRadius: 14, overflow: 'hidden', backgroundColor: '#8882' },
  overlay: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.4)',
  },
  track: {
    position: 'absolute',
    left: 8,
    right: 8,
    bottom: 6,
    height: 3,
    borderRadius: 2,
    overflow: 'hidden',
    backgroundColor: 'rgba(255, 255, 255, 0.35)',
  },
  bar: { height: 3, borderRadius: 2, backgroundColor: '#FFFFFF' },
  remove: {
    position: 'absolute',
    top: 4,
    right: 4,
    width: 20,
    height: 20,
    borderRadius: 10,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.6)',
  },
});
