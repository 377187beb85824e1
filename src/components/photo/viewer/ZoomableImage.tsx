import { memo, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Spinner } from '@/components/shell/Spinner';
import { Glyph } from '@/components/ui/glyphs';
import { Image } from '@/components/ui/image';
import { SPACE, TEXT_SIZE } from '@/components/ui/theme';
import type { MessageImage } from '@/domain/chat/chatMessage';
import { useZoom } from './useZoom';

interface ZoomableImageProps {
  image: MessageImage;
  width: number;
  height: number;
  onZoomChange: (isZoomed: boolean) => void;
  onSingleTap: () => void;
}

/** One page of the viewer: a picture to pinch, double-tap and drag. */
export const ZoomableImage = memo(function ZoomableImage({
  image,
  width,
  height,
  onZoomChange,
  onSingleTap,
}: ZoomableImageProps) {
  const { t } = useLocalization();
  const [isZoomed, setIsZoomed] = useState(false);
  const [state, setState] = useState<'loading' | 'shown' | 'failed'>('loading');
  const { gesture, pictureStyle } = useZoom({
    size: { width, height },
    isZoomed,
    onZoomChange: (next) => {
      setIsZoomed(next);
      onZoomChange(next);
    },
    onSingleTap,
  });
  return (
    // In a browser a swipe stays with the pages while the picture has nowhere to go.
    <GestureDetector gesture={gesture} touchAction={isZoomed ? 'none' : 'pan-x'}>
      <View style={[styles.page, { width, height }]}>
        <Animated.View style={[StyleSheet.absoluteFill, styles.picture, pictureStyle]}>
          <Image
            source={image.url}
            placeholder={image.thumbnailUrl}
            placeholderContentFit="contain"
            contentFit="contain"
            cachePolicy="memory-disk"
            recyclingKey={image.url}
            accessibilityIgnoresInvertColors
            alt={t('chat.ux.a11y_image')}
            onLoad={() => setState('shown')}
            onError={() => setState('failed')}
            style={StyleSheet.absoluteFill}
          />
        </Animated.View>
        {state === 'loading' && !image.thumbnailUrl ? <Spinner color="#FFFFFF" /> : null}
        {state === 'failed' ? <NotLoaded /> : null}
      </View>
    </GestureDetector>
  );
});

function NotLoaded() {
  const { t } = useLocalization();
  return (
    <View style={styles.failure}>
      <Glyph family="rounded" name="image-outline" size={40} color="#FFFFFF" />
      <Text style={styles.failureText}>{t('common.check_network')}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  // A browser would take the picture itself for a drag and drop.
  picture: { pointerEvents: 'none' },
  failure: { alignItems: 'center', gap: SPACE.m, padding: SPACE.xl },
  failureText: { color: '#FFFFFF', fontSize: TEXT_SIZE.body, lineHeight: 21, textAlign: 'center' },
});
