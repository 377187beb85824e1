import type { RefObject } from 'react';
import type { View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { showAlert } from '@/components/ui/dialogs';
import { useToast } from '@/components/ui/toast';
import { useOneAtATime } from '@/hooks/shell/useOneAtATime';
import { captureView } from '@/platform/captureView';
import { shareImage } from '@/platform/shareImage';
import { StoryButton } from '../frame/StoryButton';

interface ShareButtonProps {
  cardRef: RefObject<View | null>;
  year: number;
  /** The picture is still being put together. */
  isPreparing?: boolean;
}

/** Draws the view into a picture and offers it to other apps. */
export function ShareButton({ cardRef, year, isPreparing = false }: ShareButtonProps) {
  const { t } = useLocalization();
  const { showError } = useToast();
  const [isSharing, begin] = useOneAtATime();

  const share = () =>
    begin(async () => {
      if (!cardRef.current) return;
      try {
        const title = t('year_review.share_title', { year });
        const isOffered = await shareImage(await captureView(cardRef), { title, name: `corvanta-${year}` });
        if (!isOffered) showAlert(t('year_review.share_not_available'));
      } catch (error) {
        console.error('[YearReview] Share failed:', error);
        showError(t('year_review.summary.share_error'));
      }
    });

  return (
    <StoryButton
      glyph="share-alt"
      label={t('year_review.summary.share')}
      busy={isPreparing || isSharing}
      onPress={() => void share()}
    />
  );
}
