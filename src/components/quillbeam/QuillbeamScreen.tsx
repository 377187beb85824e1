/*
 * Puts the desktop bot's screen together: header, body, drawer and dialogs around one current
 * conversation. The conversation comes from the store, while token, working directory and pairing
 * each come from a hook called once here and shared by the children. The header reports which
 * layer to open, and the screen holds that as a single value. A new token takes its own way, from
 * generateToken through newToken into the body.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { ConversationDrawer } from '@/components/chat/drawer';
import { RenameConversationDialog } from '@/components/chat/RenameConversationDialog';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { ConfirmDialog } from '@/components/ui/dialogs';
import { useThemeContext } from '@/components/ui/theme';
import { useToast } from '@/components/ui/toast';
import { useViewingConversation } from '@/hooks/chat/useViewingConversation';
import { useDesktopToken } from '@/hooks/quillbeam/useDesktopToken';
import { usePairing } from '@/hooks/quillbeam/usePairing';
import { useWorkDirectory } from '@/hooks/quillbeam/useWorkDirectory';
import { failureText } from '@/services/failureText';
import { useConversationStore } from '@/store/chat/conversations';
import { removeConversationEverywhere, renameConversation } from '@/sync/chat/conversationOperations';
import { PairingModals } from './PairingModals';
import { QuillbeamBody } from './QuillbeamBody';
import { QuillbeamDirectoryModal } from './QuillbeamDirectoryModal';
import { QuillbeamHeader, type QuillbeamLayer } from './QuillbeamHeader';
import { QuillbeamTokenModal } from './QuillbeamTokenModal';

const TITLE_MAX_LENGTH = 50;

/** Talks with the bot that works on the user's own computer, and links that to their account. */
export function QuillbeamScreen() {
  // The conversation is undefined when no id is set or the list doesn't hold it. The header then
  // falls back to the general title, as it does for an empty one, and the rename dialog starts out
  // blank.
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const { showError } = useToast();
  const conversationId = useConversationStore((state) => state.currentQuillbeamConversationId);
  const conversation = useConversationStore(({ quillbeamConversations }) =>
    quillbeamConversations.find(({ id }) => id === conversationId),
  );
  const desktop = useDesktopToken();
  // The value hasToken is null until it is known, so the comparison with true keeps the directory
  // hook switched off during loading as well as without a token.
  const directory = useWorkDirectory(desktop.hasToken === true);
  // Pairing gets the same retry that the body offers after a failed load.
  const pairing = usePairing(desktop.retry);
  // One value for all layers means that two of them can't be open at once: opening one replaces
  // the other, and null closes whatever is there.
  const [layer, open] = useState<QuillbeamLayer | null>(null);
  // The body looks at the guide before the new token, so a token made earlier stays in newToken
  // behind an open guide and appears once that is closed.
  const [showsGuide, setShowsGuide] = useState(false);
  const [newToken, setNewToken] = useState<string | null>(null);
  useViewingConversation(conversationId);

  const close = () => open(null);
  // Serves both the setup view and the token dialog. The token comes through the callback
  // setNewToken and not as a return value. A failure ends here as a toast whose detail is the text
  // for the error or, if that is empty, the general message again.
  const generateToken = async () => {
    try {
      await desktop.generateToken(setNewToken);
    } catch (error) {
      const failed = t('quillbeam.generate_failed');
      showError(failed, failureText(error) || failed);
    }
  };
  // The token and directory dialogs are mounted on opening, so that one fetches and the other
  // fills its field afresh each time. The drawer, the rename dialog and the deletion dialog stay
  // mounted and are told by visible.
  return (
    <View style={{ flex: 1, backgroundColor: colors.background }}>
      <QuillbeamHeader
        title={conversation?.title || t('quillbeam.title')}
        conversationId={conversationId}
        isLinked={desktop.hasToken === true}
        isOffline={directory.isOffline}
        onOpen={open}
        onScan={() => void pairing.openScanner()}
        onShowGuide={() => setShowsGuide(true)}
      />
      <QuillbeamBody
        conversationId={conversationId}
        desktop={desktop}
        workDir={directory.effective}
        newToken={newToken}
        onGenerateToken={() => void generateToken()}
        onTokenSeen={() => setNewToken(null)}
        showsGuide={showsGuide}
        onCloseGuide={() => setShowsGuide(false)}
      />
      <ConversationDrawer
        visible={layer === 'drawer'}
        source="quillbeam"
        currentConversationId={conversationId}
        onConversationSelect={(id) => useConversationStore.getState().setCurrentQuillbeamConversationId(id)}
        onClose={close}
      />
      {layer === 'token' ? (
        <QuillbeamTokenModal
          isGenerating={desktop.isGenerating}
          onRegenerate={() => void generateToken()}
          onClose={close}
        />
      ) : null}
      <RenameConversationDialog
        visible={layer === 'title'}
        initialTitle={conversation?.title ?? ''}
        heading={t('quillbeam.edit_title')}
        placeholder={t('quillbeam.edit_title_placeholder')}
        maxLength={TITLE_MAX_LENGTH}
        onCancel={close}
        onSubmit={(title) => {
          // Neither this call nor the deletion below is waited for, so the dialog closes at once.
          // The id is checked because it may be null by its type.
          if (conversationId) renameConversation(conversationId, title);
          close();
        }}
      />
      <ConfirmDialog
        visible={layer === 'deletion'}
        type="danger"
        title={t('quillbeam.delete_title')}
        message={t('quillbeam.delete_confirm')}
        confirmText={t('quillbeam.delete')}
        onCancel={close}
        onConfirm={() => {
          if (conversationId) removeConversationEverywhere(conversationId);
          close();
        }}
      />
      <PairingModals pairing={pairing} />
      {layer === 'directory' ? <QuillbeamDirectoryModal directory={directory} onClose={close} /> : null}
    </View>
  );
}
