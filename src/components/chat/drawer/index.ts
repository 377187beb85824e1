export { ConversationDrawer, type ConversationDrawerProps } from './ConversationDrawer';
