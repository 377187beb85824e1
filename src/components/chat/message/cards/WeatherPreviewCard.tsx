import { useLocalization } from '@/components/shell/LocalizationProvider';
import type { WeatherReport } from '@/domain/chat/chatMetadata';
import { conditionIcon, dayLabel, focusDayIndex, formatTemp } from '@/domain/household/weather';
import { CardFrame } from './CardFrame';
import { CardLabel, CardLabels, CardRow } from './CardRow';

interface Props {
  report: WeatherReport;
  onPress?: () => void;
}

/** The forecast of the day that was asked about. */
export function WeatherPreviewCard({ report, onPress }: Props) {
  const { t, locale } = useLocalization();
  const index = focusDayIndex(report);
  const day = report.daily[index];
  if (!day) return null;
  const heading = [dayLabel(index, day.date, t, locale), report.location?.name?.trim()]
    .filter(Boolean)
    .join(' · ');
  const { precipitationChance: chance } = day;
  return (
    <CardFrame onPress={onPress} scaleTo={1}>
      <CardRow icon={conditionIcon(day.condition)} iconSize={30} title={heading} titleLines={1}>
        <CardLabels>
          <CardLabel isNumber text={`${formatTemp(day.low)} ~ ${formatTemp(day.high)}`} />
          {typeof chance === 'number' ? (
            <CardLabel icon="umbrella-outline" text={t('chat.weather.rain_chance', { value: chance })} />
          ) : null}
        </CardLabels>
      </CardRow>
    </CardFrame>
  );
}
