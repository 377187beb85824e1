import { useLocalization } from '@/components/shell/LocalizationProvider';
import { type ThemeColors, useThemeContext } from '@/components/ui/theme';
import { CardBar } from './CardBar';
import { CardFrame } from './CardFrame';
import { CardLabel, CardLabels, CardRow } from './CardRow';

interface Props {
  planTitle: string;
  /** "DRAFT", "ACTIVE", "COMPLETED" or "ARCHIVED". */
  planStatus?: string;
  /** Percent. */
  progress?: number;
  actionType?: string;
  onPress?: () => void;
}

export function PlanPreviewCard({
  planTitle,
  planStatus = 'ACTIVE',
  progress = 0,
  actionType,
  onPress,
}: Props) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  if (!planTitle?.trim()) return null;
  const color = colorOf(planStatus, colors);
  const percent = Math.min(100, Math.max(0, progress));
  return (
    <CardFrame onPress={onPress}>
      <CardRow icon={{ name: 'map-outline', color }} title={planTitle}>
        <CardLabels>
          <CardLabel
            text={t(
              actionType === 'PLAN_UPDATED' ? 'chat.preview.plan_updated' : 'chat.preview.plan_created',
            )}
          />
          <CardLabel isNumber text={`${percent}%`} />
        </CardLabels>
        <CardBar percent={percent} color={color} trackColor={colors.border} />
      </CardRow>
    </CardFrame>
  );
}

function colorOf(planStatus: string, { textSecondary, status, accent }: ThemeColors): string {
  if (planStatus === 'DRAFT' || planStatus === 'ARCHIVED') return textSecondary;
  return planStatus === 'COMPLETED' ? status.success : accent.blue;
}
