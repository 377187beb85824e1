import { useLocalization } from '@/components/shell/LocalizationProvider';
import { resolveSubscriptionCardData } from '@/domain/subscriptions/subscriptionCard';
import { CardSlot, type CardsProps } from './CardSlot';
import {
  CabinetPreviewCard,
  FridgePreviewCard,
  HabitPreviewCard,
  PagePreviewCard,
  PlanPreviewCard,
  SubscriptionPreviewCard,
  WeatherPreviewCard,
} from './cards';
import { TaskCards } from './TaskCards';

/** Cards of one thing each. */
export function SingleCards({ metadata, visibility, handlers }: CardsProps) {
  const { t } = useLocalization();
  const { actionType, page } = metadata;
  return (
    <>
      <TaskCards metadata={metadata} visibility={visibility} handlers={handlers} />
      {visibility.shouldShowSubscriptionCard ? (
        <CardSlot
          name="subscription"
          key={`subscription-${metadata.subscriptionId}-${metadata.subscriptionName}`}
        >
          <SubscriptionPreviewCard
            {...resolveSubscriptionCardData(metadata)}
            subscriptionName={metadata.subscriptionName?.trim() ?? ''}
            onPress={handlers.handleSubscriptionPress}
          />
        </CardSlot>
      ) : null}
      {visibility.shouldShowFridgeCard ? (
        <CardSlot name="fridge" key={`fridge-${metadata.fridgeItemId}-${metadata.fridgeItemName}`}>
          <FridgePreviewCard
            itemName={metadata.fridgeItemName?.trim() ?? ''}
            quantity={metadata.fridgeItemQuantity || 1}
            unit={metadata.fridgeItemUnit || t('fridge.default_unit')}
            category={metadata.fridgeItemCategory || t('fridge.categories.other')}
            expiryDate={metadata.fridgeItemExpiryDate}
            actionType={actionType}
            onPress={handlers.handleFridgeItemPress}
          />
        </CardSlot>
      ) : null}
      {visibility.shouldShowHabitCard ? (
        <CardSlot name="habit" key={`habit-${metadata.habitId}-${metadata.habitTitle}`}>
          <HabitPreviewCard
            habitTitle={metadata.habitTitle?.trim() ?? ''}
            isCompleted={!!metadata.habitIsCompleted || actionType === 'HABIT_ALREADY_CHECKED_IN'}
            actionType={actionType}
            frequency={metadata.habitFrequency || 'daily'}
            icon={metadata.habitIcon || 'star'}
            color={metadata.habitColor || '#4A90E2'}
            note={metadata.habitNote}
            onPress={handlers.handleHabitPress}
          />
        </CardSlot>
      ) : null}
      {visibility.shouldShowCabinetCard ? (
        <CardSlot name="cabinet" key={`cabinet-${metadata.cabinetItemId}-${metadata.cabinetItemName}`}>
          <CabinetPreviewCard
            itemName={metadata.cabinetItemName?.trim() ?? ''}
            quantity={metadata.cabinetItemQuantity || 1}
            unit={metadata.cabinetItemUnit || 'piece'}
            categoryType={metadata.cabinetItemCategoryType || 'other'}
            brand={metadata.cabinetItemBrand}
            consumptionProgress={metadata.cabinetItemConsumptionProgress}
            status={metadata.cabinetItemStatus}
            actionType={actionType}
            onPress={handlers.handleCabinetItemPress}
          />
        </CardSlot>
      ) : null}
      {visibility.shouldShowPlanCard ? (
        <CardSlot name="plan" key={`plan-${metadata.planId}`}>
          <PlanPreviewCard
            planTitle={String(metadata.planTitle)}
            planStatus={String(metadata.planStatus || 'ACTIVE')}
            progress={Number(metadata.planProgress) || 0}
            actionType={actionType}
            onPress={handlers.handlePlanPress}
          />
        </CardSlot>
      ) : null}
      {visibility.shouldShowPageCard && page ? (
        <CardSlot name="page" key={`page-${page.pageId}`}>
          <PagePreviewCard page={page} onPress={handlers.handlePagePress} />
        </CardSlot>
      ) : null}
      {visibility.weatherReports.map((report, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: forecasts have no id, and none moves.
        <CardSlot name="weather" key={`weather-${place}`}>
          <WeatherPreviewCard report={report} onPress={() => handlers.handleWeatherPress(report)} />
        </CardSlot>
      ))}
    </>
  );
}
