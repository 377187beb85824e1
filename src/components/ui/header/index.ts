export { DropdownMenu, loadMenus } from './DropdownMenu';
// DropdownPanel is imported from its file: the start does without it.
export { EditIcon } from './EditIcon';
export { FormHeader } from './FormHeader';
export { AddButton, BackButton, Header } from './Header';
export { HeaderParts, HeaderPlace, ScreensButtons, ScreensTitle } from './HeaderParts';
export { HeaderSaveButton } from './HeaderSaveButton';
export { HeaderTitle, type HeaderTitleProps, SIDES_OF_TWO, TitleBesideTwo } from './HeaderTitle';
export { headerOptions, useHeaderOptions } from './headerOptions';
export { headerTitleSize } from './headerTitleSize';
export type { Box } from './menuPlace';
export type { DropdownMenuItem, HeaderButtonProps } from './types';
export { useTriggerBox } from './useTriggerBox';
