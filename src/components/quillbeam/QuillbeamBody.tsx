import { ListLoading } from '@/components/shell/ListLoading';
import { LoadFailed } from '@/components/shell/LoadFailed';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import type { useDesktopToken } from '@/hooks/quillbeam/useDesktopToken';
import { DesktopChat } from './DesktopChat';
import { GeneratedTokenView } from './GeneratedTokenView';
import { SetupView } from './SetupView';

interface Props {
  conversationId: string | null;
  desktop: ReturnType<typeof useDesktopToken>;
  /** Where the bot is to work. */
  workDir: string | null;
  /** One that was just made, which is shown once. */
  newToken: string | null;
  onGenerateToken: () => void;
  onTokenSeen: () => void;
  /** The user looks at the setup guide again. */
  showsGuide: boolean;
  onCloseGuide: () => void;
}

/** The chat with the desktop bot, or what has to be done before there is one. */
export function QuillbeamBody({ desktop, newToken, showsGuide, onCloseGuide, ...props }: Props) {
  const { t } = useLocalization();
  if (showsGuide) return <SetupView action={t('quillbeam.close')} onAction={onCloseGuide} />;
  if (newToken) return <GeneratedTokenView token={newToken} onDone={props.onTokenSeen} />;
  if (desktop.error) {
    return <LoadFailed failure={desktop.error} text={t('errors.api.fetch_failed')} onRetry={desktop.retry} />;
  }
  if (desktop.hasToken === null) return <ListLoading />;
  if (desktop.hasToken) return <DesktopChat {...props} />;
  return (
    <SetupView
      action={t('quillbeam.generate_token')}
      busy={desktop.isGenerating}
      onAction={props.onGenerateToken}
    />
  );
}
