import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { ModalLayer } from '@/components/ui/dialogs';
import { afterSheet } from '@/components/ui/dialogs/afterSheet';
import { Glyph } from '@/components/ui/glyphs';
import { useWindowInsets } from '@/components/ui/screen';
import { RADIUS, useThemeContext, withAlpha } from '@/components/ui/theme';

interface ImageSourcePickerProps {
  visible: boolean;
  onClose: () => void;
  onSelectCamera: () => void;
  onSelectGallery: () => void;
}

/** Asks whether a new picture comes from the camera or from the photo library. */
export function ImageSourcePicker({
  visible,
  onClose,
  onSelectCamera,
  onSelectGallery,
}: ImageSourcePickerProps) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const { bottom } = useWindowInsets();
  const choose = (select: () => void) => () => {
    onClose();
    afterSheet(select);
  };
  return (
    <ModalLayer visible={visible} onRequestClose={onClose} label={t('profile.avatar.select_source')}>
      <View onStartShouldSetResponder={always} onResponderRelease={onClose} style={styles.backdrop}>
        <View style={[styles.sheet, { backgroundColor: colors.card.background, paddingBottom: bottom + 16 }]}>
          <Text role="heading" style={[styles.title, { color: colors.text }]}>
            {t('profile.avatar.select_source')}
          </Text>
          <Source
            icon="camera"
            title={t('profile.avatar.take_photo')}
            description={t('profile.avatar.take_photo_desc')}
            onPress={choose(onSelectCamera)}
          />
          <Source
            icon="image"
            title={t('profile.avatar.choose_from_gallery')}
            description={t('profile.avatar.choose_from_gallery_desc')}
            onPress={choose(onSelectGallery)}
          />
          <Pressable
            role="button"
            onPress={onClose}
            style={({ pressed }) => [
              styles.cancel,
              { backgroundColor: colors.button.secondary },
              pressed && styles.pressed,
            ]}
          >
            <Text style={[styles.cancelText, { color: colors.text }]}>{t('common.cancel')}</Text>
          </Pressable>
        </View>
      </View>
    </ModalLayer>
  );
}

interface SourceProps {
  icon: 'camera' | 'image';
  title: string;
  description: string;
  onPress: () => void;
}

function Source({ icon, title, description, onPress }: SourceProps) {
  const { colors } = useThemeContext();
  return (
    <Pressable
      role="button"
      onPress={onPress}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      <View style={[styles.badge, { backgroundColor: withAlpha(colors.button.primary, 0x1f) }]}>
        <Glyph name={icon} size={20} color={colors.button.primary} />
      </View>
      <View style={styles.texts}>
        <Text style={[styles.rowTitle, { color: colors.text }]}>{title}</Text>
        <Text style={[styles.description, { color: colors.textSecondary }]}>{description}</Text>
      </View>
      <Glyph name="chevron-right" size={14} color={colors.textSecondary} />
    </Pressable>
  );
}

/** A tap that no button takes closes the sheet, beside it and on it. */
const always = () => true;

const styles = StyleSheet.create({
  backdrop: { flex: 1, justifyContent: 'flex-end', backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  sheet: {
    width: '100%',
    maxWidth: 560,
    alignSelf: 'center',
    paddingTop: 24,
    paddingHorizontal: 20,
    borderTopLeftRadius: RADIUS.dialog,
    borderTopRightRadius: RADIUS.dialog,
  },
  title: { fontSize: 18, fontWeight: '700', textAlign: 'center', marginBottom: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 14, minHeight: 72 },
  pressed: { opacity: 0.6 },
  badge: { width: 48, height: 48, borderRadius: 24, alignItems: 'center', justifyContent: 'center' },
  texts: { flex: 1, gap: 2 },
  rowTitle: { fontSize: 16, fontWeight: '600' },
  description: { fontSize: 13, lineHeight: 18 },
  cancel: {
    minHeight: 50,
    marginTop: 12,
    borderRadius: RADIUS.small,
    alignItems: 'center',
    justifyContent: 'center',
  },
  cancelText: { fontSize: 16, fontWeight: '600' },
});
