export { ConversationDrawer } from './ConversationDrawer';
export { DrawerButton } from './DrawerButton';
