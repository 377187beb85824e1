import { useState } from 'react';
import { FlatList, type NativeScrollEvent, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { ModalLayer } from '@/components/ui/dialogs';
import { tabStop } from '@/components/ui/keyboard';
import type { MessageImage } from '@/domain/chat/chatMessage';
import { PreviewBar } from './PreviewBar';
import { ZoomableImage } from './ZoomableImage';

interface ImagePreviewModalProps {
  images: readonly MessageImage[];
  initialIndex: number;
  onClose: () => void;
}

/** The pictures of a message over the whole window. It is open as long as it is mounted. */
export function ImagePreviewModal(props: ImagePreviewModalProps) {
  const { t } = useLocalization();
  return (
    <ModalLayer visible label={t('chat.ux.a11y_image')} onRequestClose={props.onClose}>
      <Pages {...props} />
    </ModalLayer>
  );
}

function Pages({ images, initialIndex, onClose }: ImagePreviewModalProps) {
  const { width, height } = useWindowDimensions();
  const [index, setIndex] = useState(initialIndex);
  const [isZoomed, setIsZoomed] = useState(false);

  const turn = ({ nativeEvent }: { nativeEvent: NativeScrollEvent }) => {
    const next = Math.round(nativeEvent.contentOffset.x / width);
    if (next === index) return;
    setIndex(next);
    setIsZoomed(false);
  };
  return (
    <View style={styles.viewer}>
      <FlatList
        // A window of another width has its pages at other places.
        key={width}
        {...tabStop(true)}
        horizontal
        pagingEnabled
        data={images}
        keyExtractor={({ url }, place) => `${url}-${place}`}
        renderItem={({ item }) => (
          <ZoomableImage
            image={item}
            width={width}
            height={height}
            onZoomChange={setIsZoomed}
            onSingleTap={onClose}
          />
        )}
        getItemLayout={(_, place) => ({ length: width, offset: width * place, index: place })}
        initialScrollIndex={index}
        scrollEnabled={!isZoomed && images.length > 1}
        showsHorizontalScrollIndicator={false}
        onScroll={turn}
      />
      <PreviewBar url={images[index]?.url} index={index} count={images.length} onClose={onClose} />
    </View>
  );
}

const styles = StyleSheet.create({
  viewer: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.95)' },
});
