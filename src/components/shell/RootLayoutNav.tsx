import { useEffect } from 'react';
import { useAuthSession } from '@/hooks/account/useAuthSession';
import { useUnaskedMessages } from '@/hooks/chat/useUnaskedMessages';
import { useNotificationTaps } from '@/hooks/messages/useNotificationTaps';
import { useAppBadge } from '@/hooks/shell/useAppBadge';
import { useLinkOfStart } from '@/hooks/shell/useLinkOfStart';
import { useRefusedWrites } from '@/hooks/shell/useRefusedWrites';
import { useShakeToHome } from '@/hooks/shell/useShakeToHome';
import { useSignedInWork } from '@/hooks/shell/useSignedInWork';
import { useUsersPlace } from '@/hooks/shell/useUsersPlace';
import { useLocalization } from './LocalizationProvider';
import { loadPartsAhead } from './loadPartsAhead';
import { RootNavigatorView } from './RootNavigatorView';

/** Runs what lives as long as the app, sends the user where they belong and renders the root stack. */
export function RootLayoutNav() {
  useAuthSession();
  const { t } = useLocalization();

  const { standing, isInPlace } = useUsersPlace();
  const isSettled = standing === 'signedIn';

  useSignedInWork();
  useRefusedWrites();
  useUnaskedMessages();
  useAppBadge(isSettled || standing === 'newcomer');
  useNotificationTaps(isSettled && isInPlace);
  useLinkOfStart(isSettled && isInPlace);
  useShakeToHome(isSettled);
  useEffect(loadPartsAhead, []);

  return <RootNavigatorView t={t} />;
}
