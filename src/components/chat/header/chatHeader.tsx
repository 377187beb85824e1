import { lazyPart } from '@/platform/lazyPart';

/** Their code is that of the screen, so that a browser fetches it once. */
const parts = () => import('../ChatScreen');
const DrawerButton = lazyPart(async () => (await parts()).DrawerButton);
const Title = lazyPart(async () => (await parts()).ChatHeaderTitle);
const Actions = lazyPart(async () => (await parts()).ChatHeaderActions);

/** Stands as soon as the tab opens, before its screen. What it shows it reads itself. */
export const CHAT_HEADER = {
  headerLeft: () => <DrawerButton />,
  headerTitle: () => <Title />,
  headerRight: () => <Actions />,
};

export const loadChatHeader = () => Promise.all([DrawerButton.load(), Title.load(), Actions.load()]);
