/*
 * Shows one companion record: a card for its status and, unless a look is being made, the buttons
 * to upload a photo or to drop the present look. useGeneration holds the record and also gives the
 * load that OneRecordScreen draws and the change that patches the record in place. Uploading and
 * restoring both end in a new fetch, so the server's answer replaces whatever was patched here.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { OneRecordScreen } from '@/components/shell/OneRecordScreen';
import { Spinner } from '@/components/shell/Spinner';
import { PillButton, showAlert } from '@/components/ui/dialogs';
import { MainButton } from '@/components/ui/form';
import { Glyph } from '@/components/ui/glyphs';
import { Image } from '@/components/ui/image';
import { RADIUS, SPACE, TEXT_SIZE, useThemeContext } from '@/components/ui/theme';
import { useToast } from '@/components/ui/toast';
import type { CompanionStatus } from '@/domain/companion/companion';
import { useGeneration } from '@/hooks/companion/useGeneration';
import { useLookUpload } from '@/hooks/companion/useLookUpload';
import { refreshUser } from '@/services/auth/refreshUser';
import { getCompanionStatus, removeCompanion } from '@/services/companion/companionService';

/** How the companion's look stands, and the way to a new one. */
export function CompanionScreen() {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const toast = useToast();
  // The callback asks for the user anew without waiting for the answer, then announces the look as
  // ready.
  const { record, load, isGenerating, change } = useGeneration(getCompanionStatus, () => {
    void refreshUser();
    toast.showSuccess(t('companion.ready_toast_title'), t('companion.ready_toast_desc'));
  });
  // Marks the record as generating before changeLook's fetch has answered, so StatusCard can turn
  // to its spinner at once. The other fields, the remaining count among them, keep their last
  // values until that answer comes.
  const { isUploading, upload } = useLookUpload(() => {
    change((last) => ({ ...last, status: 'generating' }));
    toast.showSuccess(t('companion.submitted_title'), t('companion.submitted_desc'));
  });
  const changeLook = async () => {
    // The fetch has to wait for the upload: sent earlier, it could read the record as it was
    // before and put the old status back over the patched one.
    await upload();
    // Also after a refusal: another device may have begun a look, or used up the month's last one.
    void load.fetch();
  };

  // Works strictly in order: the look is removed, the user refreshed, then the record fetched and
  // success announced. If either awaited call rejects, the rest is skipped and the error toast
  // appears instead.
  const restore = async () => {
    try {
      await removeCompanion();
      await refreshUser();
      void load.fetch();
      toast.showSuccess(t('companion.restore_success'));
    } catch {
      toast.showError(t('companion.error_title'), t('companion.error_generic'));
    }
  };
  // Nothing is removed until the destructive button is pressed; cancelling has no handler and just
  // closes the alert. With 2 generations left the usual consequence is shown, with 0 the quota
  // text.
  const askToRestore = () => {
    // Whoever has none left can't make a new look "anytime".
    const consequence = t(
      record?.generationsRemaining ? 'companion.restore_confirm_desc' : 'companion.error_quota',
    );
    showAlert(t('companion.restore_confirm_title'), consequence, [
      { text: t('common.cancel'), style: 'cancel' },
      { text: t('common.confirm'), style: 'destructive', onPress: () => void restore() },
    ]);
  };
  return (
    <OneRecordScreen load={load} onRefresh={load.refresh}>
      {() =>
        record && (
          <>
            <Card title={t('companion.intro_title')} text={t('companion.intro_desc')}>
              <Glyph family="rounded" name="sparkles-outline" size={24} color={colors.accent.purple} />
            </Card>
            <StatusCard record={record} />
            {isGenerating ? null : (
              <Actions
                record={record}
                isUploading={isUploading}
                onUpload={() => void changeLook()}
                onRestore={askToRestore}
              />
            )}
          </>
        )
      }
    </OneRecordScreen>
  );
}

/**
 * The parent mounts these actions only while nothing is being generated, so they needn't handle
 * that status themselves.
 */
interface ActionsProps {
  record: CompanionStatus;
  isUploading: boolean;
  onUpload: () => void;
  onRestore: () => void;
}

function Actions({ record, isUploading, onUpload, onRestore }: ActionsProps) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const { status, generationsRemaining: count } = record;
  // A disabled look still counts as one, so its main button speaks of regenerating, yet restoring
  // is offered for a ready look alone. With status 'disabled' and count 2, the regenerate button
  // can be pressed and no restore button is drawn.
  const hasLook = status === 'ready' || status === 'disabled';
  return (
    <View style={styles.actions}>
      <MainButton
        text={t(hasLook ? 'companion.regenerate_button' : 'companion.upload_button')}
        busy={isUploading}
        disabled={count <= 0}
        onPress={onUpload}
      />
      <Text style={[styles.remaining, { color: colors.textSecondary }]}>
        {t('companion.remaining', { count })}
      </Text>
      {status === 'ready' ? (
        <PillButton kind="secondary" text={t('companion.restore_button')} onPress={onRestore} />
      ) : null}
    </View>
  );
}

/**
 * Tries the statuses in turn, and the order of the returns decides what is drawn: generating, then
 * ready with a picture, then failed.
 */
function StatusCard({ record: { status, avatarUrl } }: { record: CompanionStatus }) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  if (status === 'generating') {
    return (
      <Card title={t('companion.generating_title')} text={t('companion.generating_desc')} isCentred>
        <Spinner size="large" color={colors.tint} />
      </Card>
    );
  }
  // Being ready isn't enough, as the image needs an address; a ready record without one falls
  // through to the null below.
  if (status === 'ready' && avatarUrl) {
    return (
      <Card title={t('companion.ready_title')} isCentred>
        <Image
          source={avatarUrl}
          alt={t('companion.title')}
          contentFit="cover"
          cachePolicy="disk"
          style={styles.look}
        />
      </Card>
    );
  }
  // Whatever is left, such as a disabled look, gets no card, and the actions stand directly below
  // the introduction.
  if (status !== 'failed') return null;
  return (
    <Card title={t('companion.failed_title')} text={t('companion.failed_desc')}>
      <Glyph family="rounded" name="alert-circle-outline" size={24} color={colors.status.error} />
    </Card>
  );
}

interface CardProps {
  title: string;
  text?: string;
  isCentred?: boolean;
  /** What stands above the words. */
  children: ReactNode;
}

/**
 * Shared by the introduction and the status cards; a missing or empty text leaves out the second
 * line altogether.
 */
function Card({ title, text, isCentred = false, children }: CardProps) {
  const { colors } = useThemeContext();
  // This is false when not centred, which React Native skips in a style array. The words need a
  // style of their own because alignItems places the text boxes but doesn't align the lines inside
  // them.
  const words = isCentred && styles.centredWords;
  return (
    <View style={[styles.card, { backgroundColor: colors.card.background }, isCentred && styles.centred]}>
      {children}
      <Text role="heading" style={[styles.title, { color: colors.text }, words]}>
        {title}
      </Text>
      {text ? <Text style={[styles.text, { color: colors.textSecondary }, words]}>{text}</Text> : null}
    </View>
  );
}

/**
 * The look's radius of 60 is half its 120 points, which makes the square picture a circle.
 */
const styles = StyleSheet.create({
  card: { gap: SPACE.s, padding: 20, borderRadius: RADIUS.card },
  centred: { alignItems: 'center', paddingVertical: SPACE.xl },
  centredWords: { textAlign: 'center' },
  title: { fontSize: TEXT_SIZE.title, fontWeight: '700', marginTop: SPACE.xs },
  text: { fontSize: TEXT_SIZE.body, lineHeight: 22 },
  look: { width: 120, height: 120, borderRadius: 60 },
  actions: { gap: SPACE.m, marginTop: SPACE.s },
  remaining: { fontSize: TEXT_SIZE.small, textAlign: 'center' },
});
