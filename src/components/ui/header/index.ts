export { DropdownMenu } from './DropdownMenu';
export { EditIcon } from './EditIcon';
export { AddButton, BackButton, Header } from './Header';
export { HeaderSaveButton, type HeaderSaveButtonProps } from './HeaderSaveButton';
export { headerOptions, useHeaderOptions } from './headerOptions';
export type { DropdownMenuItem, DropdownMenuProps, HeaderButtonProps } from './types';
