import { lazyPart } from '@/platform/lazyPart';

/** Their code is that of the screen, so that a browser fetches it once. */
const parts = () => import('./ProfileScreen');
const MessagesButton = lazyPart(async () => (await parts()).MessagesButton);
const Menu = lazyPart(async () => (await parts()).ProfileMenu);

/** At the left the user's messages, at the right what else there is. Set by the screen, it would draw the tab twice. */
export const PROFILE_HEADER = {
  headerLeft: () => <MessagesButton />,
  headerRight: () => <Menu />,
};

export const loadProfileHeader = () => Promise.all([MessagesButton.load(), Menu.load()]);
