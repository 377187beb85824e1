import { StyleSheet, View } from 'react-native';
import { purposeColor, purposeIcon, purposeLabelKey, trackedColor } from '@/components/goals/pageLook';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { RADIUS, useThemeContext, withAlpha } from '@/components/ui/theme';
import { cleanPreview } from '@/domain/goals/cleanPreview';
import { CardFrame } from './CardFrame';
import { CardLabel, CardLabels, CardRow } from './CardRow';

interface Props {
  page: {
    title: string;
    purpose?: string;
    preview?: string;
    /** The page is new. */
    created?: boolean;
    /** The user follows it. */
    tracked?: boolean;
  };
  onPress?: () => void;
}

export function PagePreviewCard({ page, onPress }: Props) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const { title, purpose, created, tracked } = page;
  if (!title) return null;
  const preview = cleanPreview(page.preview ?? '');
  const badge = trackedColor(colors);
  return (
    <CardFrame onPress={onPress} label={title} scaleTo={1}>
      <CardRow
        icon={{ name: purposeIcon(purpose), color: purposeColor(purpose, colors) }}
        title={title}
        isIconOnTop
      >
        <CardLabels>
          <CardLabel
            text={`${t(created ? 'pages.card_created' : 'pages.card_updated')} · ${t(purposeLabelKey(purpose))}`}
          />
          {tracked ? (
            <View style={[styles.badge, { backgroundColor: withAlpha(badge, 0x1f) }]}>
              <CardLabel icon="eye-outline" color={badge} text={t('pages.tracked')} />
            </View>
          ) : null}
        </CardLabels>
        {preview ? <CardLabel lines={2} text={preview} /> : null}
      </CardRow>
    </CardFrame>
  );
}

const styles = StyleSheet.create({
  badge: { borderRadius: RADIUS.pill, paddingHorizontal: 8, paddingVertical: 1 },
});
