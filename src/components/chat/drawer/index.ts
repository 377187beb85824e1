export { ConversationDrawer, type ConversationDrawerProps } from './ConversationDrawer';
export { DrawerButton } from './DrawerButton';
