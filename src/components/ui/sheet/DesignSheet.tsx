/*
 * Stacks the sample sections in one scrolling page, with the header that changes theme and
 * language on top. The sections get no props, so whatever theme, texts or state a section needs it
 * fetches or keeps itself. That is why a theme picked in SheetHeader reaches the samples without
 * any wiring here: both sides use the same theme context.
 */
import { ScreenScroll } from '@/components/ui/screen';
import { SheetHeader } from './SheetHeader';
import { BubbleSamples } from './sections/BubbleSamples';
import { CardSamples } from './sections/CardSamples';
import { ClockSamples } from './sections/ClockSamples';
import { ColorSamples } from './sections/ColorSamples';
import { ComposerSamples } from './sections/ComposerSamples';
import { DialogSamples } from './sections/DialogSamples';
import { DoodleSamples } from './sections/DoodleSamples';
import { FormSamples } from './sections/FormSamples';
import { GlyphSamples } from './sections/GlyphSamples';
import { HeaderSamples } from './sections/HeaderSamples';
import { HealthSamples } from './sections/HealthSamples';
import { IllustrationSamples } from './sections/IllustrationSamples';
import { MarkdownSamples } from './sections/MarkdownSamples';
import { MessageMenuSamples } from './sections/MessageMenuSamples';
import { PickerSamples } from './sections/PickerSamples';
import { ReportSamples } from './sections/ReportSamples';
import { ScheduleSamples } from './sections/ScheduleSamples';
import { SettingsSamples } from './sections/SettingsSamples';
import { SliderSamples } from './sections/SliderSamples';
import { TabSamples } from './sections/TabSamples';
import { TaskSamples } from './sections/TaskSamples';
import { ToastSamples } from './sections/ToastSamples';
import { WhatsNextSamples } from './sections/WhatsNextSamples';
import { YearReviewSamples } from './sections/YearReviewSamples';

/**
 * Every shared component in its states, for people who build screens: look here before writing a new one.
 * Its own words are English only; users never see this page.
 */
export function DesignSheet() {
  // The order here is the order on the page. Nothing collects sections by itself: a new one has to
  // be imported above and placed in this list, or it does not show up. SheetHeader stays first so
  // that the theme and language buttons are at hand when the page opens.
  return (
    <ScreenScroll>
      <SheetHeader />
      <HeaderSamples />
      <ToastSamples />
      <DialogSamples />
      <PickerSamples />
      <ScheduleSamples />
      <ClockSamples />
      <SettingsSamples />
      <FormSamples />
      <SliderSamples />
      <TabSamples />
      <CardSamples />
      <TaskSamples />
      <ComposerSamples />
      <BubbleSamples />
      <MessageMenuSamples />
      <MarkdownSamples />
      <DoodleSamples />
      <GlyphSamples />
      <HealthSamples />
      <YearReviewSamples />
      <ReportSamples />
      <IllustrationSamples />
      <WhatsNextSamples />
      <ColorSamples />
    </ScreenScroll>
  );
}
