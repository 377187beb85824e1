import type { ReactElement } from 'react';
import {
  AINotebookSnapshotPreviewCard,
  BatchCabinetPreviewCardComponent,
  BatchConsumePreviewCardComponent,
  BatchFridgePreviewCardComponent,
  BatchTasksPreviewCardComponent,
  CabinetPreviewCard,
  DailyReportPreviewCard,
  FocusPreviewCard,
  FridgePreviewCard,
  HabitPreviewCard,
  PagePreviewCard,
  PlanPreviewCard,
  RecurringTaskPreviewCard,
  RoutineFlowPreviewCard,
  SubscriptionPreviewCard,
  TaskDecompositionPreviewCard,
  TaskPreviewCard,
  WeatherPreviewCard,
  WeeklyReportPreviewCard,
} from '@/components/chat/message/cards';
import { movedBy } from '@/domain/time/dayStart';
import { toDayKey, toTimeText } from '@/domain/time/wallTime';
import { clock } from '@/platform/clock';

/** Every card in every look that a reply can give it, by what it is about. */
export function cardLooks(): Record<string, ReactElement[]> {
  const now = new Date(clock.now());
  const day = (days: number) => toDayKey(movedBy(now, days));
  const time = (hours: number) => toTimeText(new Date(clock.now() + hours * 3_600_000));
  const instant = (hours: number) => new Date(clock.now() + hours * 3_600_000).toISOString();
  const onPress = () => {};
  return {
    Focus: [
      <FocusPreviewCard key="planned" sessionId={0} mode="focus" durationMinutes={45} onPress={onPress} />,
      <FocusPreviewCard key="open" sessionId={0} mode="countup" onPress={onPress} />,
    ],
    Tasks: [
      <TaskPreviewCard
        key="new"
        taskTitle="Call the dentist"
        dueAt={`${day(1)} 16:00:00`}
        onPress={onPress}
      />,
      <TaskPreviewCard
        key="begun"
        taskTitle="Meeting with the whole team about what we do next"
        startAt={time(-1)}
        dueAt={time(1)}
        actionType="TASK_REMINDER"
        onPress={onPress}
      />,
      <TaskPreviewCard
        key="late"
        taskTitle="Tax papers"
        dueAt="2020-01-01 09:00:00"
        actionType="TASK_UPDATED"
        onPress={onPress}
      />,
      <TaskPreviewCard key="done" taskTitle="Buy a stamp" dueAt={time(2)} isCompleted onPress={onPress} />,
      <TaskDecompositionPreviewCard
        key="steps"
        parentTaskTitle="Plan the birthday party"
        subtaskCount={3}
        subtasks={[]}
        onPress={onPress}
      />,
      <RecurringTaskPreviewCard
        key="repeating"
        taskTitle="Water the plants"
        recurrenceRule="FREQ=WEEKLY;BYDAY=MO,TH"
        nextOccurrence={`${day(2)} 18:00:00`}
        onPress={onPress}
      />,
      <RecurringTaskPreviewCard
        key="paused"
        taskTitle="Stand up"
        recurrenceRule="FREQ=HOURLY"
        actionType="RECURRENCE_TEMPLATE_PAUSED"
        onPress={onPress}
      />,
    ],
    Batches: [
      <BatchTasksPreviewCardComponent
        key="tasks"
        tasks={[
          { taskId: '1', title: 'Buy paint', description: 'Two litres of matt white', priority: 'URGENT' },
          { taskId: '2', title: 'Move the shelf', priority: 'HIGH' },
          { taskId: '3', title: 'Cover the floor', priority: 'MEDIUM' },
          { taskId: '4', title: 'Paint the wall', priority: 'LOW' },
          { title: 'Call the painter', success: false, error: 'No date given' },
        ]}
        totalProcessed={5}
        successCount={4}
        failureCount={1}
        onTaskPress={onPress}
      />,
      <BatchTasksPreviewCardComponent
        key="edited"
        tasks={[
          { taskId: '1', title: 'Buy paint', wasExisting: true },
          { taskId: '2', title: 'Move the shelf', wasExisting: true },
        ]}
        totalProcessed={2}
        successCount={2}
        failureCount={0}
        onTaskPress={onPress}
      />,
      <BatchFridgePreviewCardComponent
        key="fridge"
        items={[
          { name: 'Eggs', quantity: 10, unit: 'piece', category: 'food', wasExisting: true },
          { name: 'Spinach', quantity: 1, unit: 'bag', category: 'vegetables' },
          { name: 'Salmon', quantity: 300, unit: 'gram', category: 'meat' },
          { name: 'Yoghurt', quantity: 4, unit: 'item', category: 'snacks' },
        ]}
        totalProcessed={4}
        successCount={4}
        failureCount={0}
        onPress={onPress}
      />,
      <BatchConsumePreviewCardComponent
        key="eaten"
        items={[
          {
            itemName: 'Eggs',
            success: true,
            consumed: 2,
            remaining: 8,
            item: { unit: 'piece', category: 'food' },
          },
          { itemName: 'Butter', success: false, error: 'Not in your fridge' },
        ]}
        totalProcessed={2}
        successCount={1}
        failureCount={1}
        onPress={onPress}
      />,
      <BatchCabinetPreviewCardComponent
        key="cabinet"
        items={[
          {
            name: 'Soap',
            quantity: 2,
            unit: 'piece',
            categoryType: 'cleaning',
            success: false,
            error: 'Full',
          },
          {
            name: 'Vitamin D',
            brand: 'House brand',
            categoryType: 'medicine',
            success: false,
            error: 'Full',
          },
        ]}
        totalProcessed={2}
        successCount={0}
        failureCount={2}
        onPress={onPress}
      />,
    ],
    Household: [
      <FridgePreviewCard
        key="milk"
        itemName="Oat milk"
        quantity={2}
        unit="pcs"
        category="饮品"
        expiryDate={instant(60)}
        onPress={onPress}
      />,
      <FridgePreviewCard
        key="soon"
        itemName="Spinach"
        quantity={1}
        unit="bag"
        category="Vegetables"
        expiryDate={instant(12)}
        actionType="FRIDGE_ITEM_UPDATED"
        onPress={onPress}
      />,
      <FridgePreviewCard
        key="expired"
        itemName="Salmon"
        quantity={300}
        unit="g"
        category="Meat"
        expiryDate={instant(-30)}
        actionType="FRIDGE_ITEM_CONSUMED"
        onPress={onPress}
      />,
      <CabinetPreviewCard
        key="critical"
        itemName="Vitamin D"
        quantity={1}
        unit="bottle"
        categoryType="medicine"
        brand="House brand"
        consumptionProgress={{ percentage: 8, daysRemaining: 3 }}
        actionType="CABINET_ITEM_OPENED"
        onPress={onPress}
      />,
      <CabinetPreviewCard
        key="full"
        itemName="Soap"
        quantity={3}
        unit="piece"
        categoryType="cleaning"
        consumptionProgress={{ percentage: 100, daysRemaining: 60 }}
        actionType="CABINET_ITEM_REFILLED"
        onPress={onPress}
      />,
      <CabinetPreviewCard
        key="empty"
        itemName="Toothpaste"
        quantity={1}
        unit="tube"
        categoryType="personal_care"
        status="empty"
        actionType="CABINET_ITEM_DEPLETED"
        onPress={onPress}
      />,
    ],
    'Habits and subscriptions': [
      <HabitPreviewCard
        key="done"
        habitTitle="Stretch for ten minutes"
        icon="fitness"
        color="#34C759"
        isCompleted
        note="Shoulders feel better"
        actionType="HABIT_CHECKED_IN"
        onPress={onPress}
      />,
      <HabitPreviewCard
        key="open"
        habitTitle="Read before sleeping"
        icon="moon"
        frequency="weekly"
        actionType="HABITS_QUERIED"
        onPress={onPress}
      />,
      <SubscriptionPreviewCard
        key="film"
        subscriptionName="Film club"
        price={9.99}
        currency="USD"
        billingCycle="monthly"
        startDate={day(-27)}
        nextBillingDate={day(3)}
        iconName="film-outline"
        iconColor="#8B5CF6"
        onPress={onPress}
      />,
      <SubscriptionPreviewCard
        key="cancelled"
        subscriptionName="Cloud storage"
        price={29.9}
        currency="CNY"
        billingCycle="yearly"
        startDate=""
        nextBillingDate=""
        isActive={false}
        onPress={onPress}
      />,
    ],
    'Plans and pages': [
      <PlanPreviewCard key="plan" planTitle="Learn to swim in eight weeks" progress={40} onPress={onPress} />,
      <PlanPreviewCard
        key="finished"
        planTitle="Move house"
        planStatus="COMPLETED"
        progress={100}
        actionType="PLAN_UPDATED"
        onPress={onPress}
      />,
      <PagePreviewCard
        key="page"
        page={{
          title: 'Balcony garden',
          purpose: 'IDEA',
          preview: '# Herbs\n- [x] basil\n- [ ] mint\n> needs morning sun',
          created: true,
          tracked: true,
        }}
        onPress={onPress}
      />,
      <PagePreviewCard key="note" page={{ title: 'Measures of the shelf' }} onPress={onPress} />,
      <RoutineFlowPreviewCard key="routine" flowDate={day(0)} onPress={onPress} />,
    ],
    'Reports and weather': [
      <DailyReportPreviewCard key="day" reportId="1" reportDate={day(0)} onPress={onPress} />,
      <WeeklyReportPreviewCard key="week" weekStart={day(-6)} onPress={onPress} />,
      <AINotebookSnapshotPreviewCard
        key="notebook"
        snapshotId="1"
        weekStart={day(-6)}
        highlights="You finished the tax papers and slept better than the week before."
        onPress={onPress}
      />,
      <WeatherPreviewCard
        key="rain"
        report={{
          location: { name: 'Lisbon' },
          focusDate: day(1),
          daily: [
            { date: day(0), condition: 'PartlyCloudy', high: 19, low: 12 },
            { date: day(1), condition: 'HeavyRain', high: 15.5, low: 11, precipitationChance: 85 },
          ],
        }}
        onPress={onPress}
      />,
      <WeatherPreviewCard
        key="snow"
        report={{
          location: { name: 'Porto' },
          daily: [{ date: day(0), condition: 'Snow', high: -0.4, low: -2.5 }],
        }}
        onPress={onPress}
      />,
    ],
  };
}
