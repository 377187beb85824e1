import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { ILLUSTRATION_IMAGES } from '@/components/ui/illustrations';
import { Image } from '@/components/ui/image';

interface Props {
  source: string;
  /** Takes its place when it can't be loaded. */
  spare: string;
  /** Names the report where a list reuses its rows. */
  recyclingKey?: string;
}

/** The picture over a report, as wide as its page. */
export function ReportCover({ source, spare, recyclingKey }: Props) {
  const [failed, setFailed] = useState<string>();
  return (
    <Image
      source={source === failed ? spare : source}
      recyclingKey={recyclingKey}
      placeholder={ILLUSTRATION_IMAGES.journal}
      placeholderContentFit="cover"
      contentFit="cover"
      cachePolicy="memory-disk"
      alt=""
      onError={() => setFailed(source)}
      style={styles.cover}
    />
  );
}

const styles = StyleSheet.create({ cover: { width: '100%', aspectRatio: 16 / 9 } });
