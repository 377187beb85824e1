/*
 * Draws the two stages of linking a desktop by QR code: a full camera page and a dialog that asks
 * for confirmation. All state lives in the pairing object from usePairing, which the caller owns.
 * The camera passes what it reads to pairing.readCode, pairing.hasCode then brings up the dialog,
 * and its buttons call confirm or cancel. Nothing is linked from the camera callback by this code
 * itself.
 */
import { CameraView } from 'expo-camera';
import { StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Spinner } from '@/components/shell/Spinner';
import { ConfirmDialog, ModalLayer } from '@/components/ui/dialogs';
import { HeaderButton } from '@/components/ui/header/HeaderButton';
import { useWindowInsets } from '@/components/ui/screen';
import { RADIUS, SPACE, TEXT_SIZE } from '@/components/ui/theme';
import { SystemBars } from '@/components/ui/theme/SystemBars';
import type { usePairing } from '@/hooks/quillbeam/usePairing';

/**
 * Taken from the hook's own return type, so a change there shows up here as a type error.
 */
type Pairing = ReturnType<typeof usePairing>;

/** The camera that reads the desktop's code, and over it the question whether that is meant. */
export function PairingModals({ pairing }: { pairing: Pairing }) {
  const { t } = useLocalization();
  // The two flags are looked at separately, so the dialog doesn't depend on the scanner still
  // being open. Both parts are mounted only while their flag is set, which means the camera isn't
  // kept running behind the chat.
  return (
    <>
      {pairing.isScanning ? <Scanner pairing={pairing} /> : null}
      {pairing.hasCode ? (
        <ConfirmDialog
          visible
          title={t('quillbeam.scan_confirm')}
          message={t('quillbeam.scan_confirm_desc')}
          confirmText={t('quillbeam.confirm')}
          cancelText={t('quillbeam.cancel')}
          loading={pairing.isConfirming}
          onConfirm={() => void pairing.confirm()}
          onCancel={pairing.cancel}
        />
      ) : null}
    </>
  );
}

/**
 * Kept outside the component so that the camera gets the same object on each render. The "as
 * const" keeps the type at the literal 'qr', where a plain string would be too wide for the
 * camera's setting.
 */
const ONLY_QR = { barcodeTypes: ['qr' as const] };

/**
 * The close button and the system's own close request both go through pairing.closeScanner, so the
 * hook's flag stays the one source for whether the page is open.
 */
function Scanner({ pairing }: { pairing: Pairing }) {
  const { t } = useLocalization();
  // The page fills the whole window, so it has to keep its content clear of the notch and the home
  // bar by itself.
  const insets = useWindowInsets();
  const title = t('quillbeam.scan_qr_title');
  return (
    <ModalLayer visible animation="slide" label={title} onRequestClose={pairing.closeScanner}>
      <SystemBars over="dark" />
      <View style={[styles.page, { paddingTop: insets.top, paddingBottom: insets.bottom }]}>
        <View style={styles.head}>
          <HeaderButton
            icon="close"
            iconFamily="rounded"
            color="#FFFFFF"
            accessibilityLabel={t('common.close')}
            onPress={pairing.closeScanner}
          />
          <Text role="heading" style={styles.title}>
            {title}
          </Text>
          <View style={styles.asWideAsTheButton} />
        </View>
        <View style={styles.middle}>
          <View style={styles.camera}>
            <CameraView
              facing="back"
              barcodeScannerSettings={ONLY_QR}
              onBarcodeScanned={pairing.readCode}
              style={StyleSheet.absoluteFill}
            />
            <View style={styles.guide} />
          </View>
          <Text style={styles.text}>{t('quillbeam.scan_qr_desc')}</Text>
          {pairing.isConfirming ? <Spinner color="#FFFFFF" /> : null}
        </View>
      </View>
    </ModalLayer>
  );
}

/**
 * Colours are fixed, white on black, whatever the theme. The empty view of 40 at the right
 * balances the close button so that the title sits in the middle. The guide is only drawn: 220
 * within 300 leaves 40 at each side, and a code outside the frame but within the picture can be
 * read too. The camera box needs overflow hidden to give the picture its round corners.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#000000' },
  head: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: SPACE.s, minHeight: 56 },
  title: { flex: 1, fontSize: TEXT_SIZE.title, fontWeight: '600', textAlign: 'center', color: '#FFFFFF' },
  asWideAsTheButton: { width: 40 },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: SPACE.xl, padding: SPACE.l },
  camera: {
    width: 300,
    height: 300,
    maxWidth: '100%',
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: RADIUS.paper,
  },
  guide: {
    width: 220,
    height: 220,
    borderWidth: 3,
    borderColor: '#FFFFFF',
    borderRadius: RADIUS.card,
    pointerEvents: 'none',
  },
  text: { maxWidth: 300, fontSize: TEXT_SIZE.body, lineHeight: 22, textAlign: 'center', color: '#FFFFFF' },
});
