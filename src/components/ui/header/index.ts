export { DropdownMenu } from './DropdownMenu';
export { EditIcon } from './EditIcon';
export { AddButton, BackButton, Header } from './Header';
export { HeaderSaveButton, type HeaderSaveButtonProps } from './HeaderSaveButton';
export type { DropdownMenuItem, DropdownMenuProps, HeaderButtonProps } from './types';
export { useHeaderOptions } from './useHeaderOptions';
