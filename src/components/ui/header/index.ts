export { DropdownMenu } from './DropdownMenu';
export { DropdownPanel } from './DropdownPanel';
export { EditIcon } from './EditIcon';
export { AddButton, BackButton, Header } from './Header';
export { HeaderSaveButton, type HeaderSaveButtonProps } from './HeaderSaveButton';
export { headerOptions, useHeaderOptions } from './headerOptions';
export type { Box } from './menuPlace';
export type { DropdownMenuItem, DropdownMenuProps, HeaderButtonProps } from './types';
export { useTriggerBox } from './useTriggerBox';
