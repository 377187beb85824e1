export { DeleteButton, type DeleteButtonProps } from './DeleteButton';
export { EmojiPicker, type EmojiPickerProps } from './EmojiPicker';
export { FeatureTipButton } from './FeatureTipButton';
export { GrowingField, type GrowingFieldProps, moveCaret } from './GrowingField';
export { HabitFormTip, type HabitFormTipProps } from './HabitFormTip';
export { HabitPaperSection, type HabitPaperSectionProps } from './HabitPaperSection';
export { habitPaperStyles } from './habitPaperStyles';
export { type FeatureTipState, useFeatureTipState } from './useFeatureTipState';
export { type HabitPaper, useHabitPaper } from './useHabitPaper';
