import { ListMessage } from '@/components/shell/ListMessage';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Spinner } from '@/components/shell/Spinner';
import { PillButton } from '@/components/ui/dialogs';
import { Glyph } from '@/components/ui/glyphs';
import { useThemeContext } from '@/components/ui/theme';
import type { HistorySituation } from './types';

interface Props {
  state: HistorySituation;
  onRetry: () => void;
}

const TEXTS = {
  failed: ['exclamation-circle', 'errors.api.fetch_failed', 'common.check_network'],
  narrowed: ['search', 'ai_memory.chat_history_no_results', 'ai_memory.chat_history_no_results_description'],
  empty: ['comments-o', 'ai_memory.chat_history_empty_title', 'ai_memory.chat_history_empty_description'],
} as const;

/** What stands in place of messages. */
export function HistoryInstead({ state, onRetry }: Props) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  if (state === 'searching') return <Spinner style={{ paddingVertical: 56 }} color={colors.textSecondary} />;
  const [icon, title, text] = TEXTS[state];
  return (
    <ListMessage
      picture={<Glyph name={icon} size={state === 'empty' ? 64 : 48} color={colors.textSecondary} />}
      title={t(title)}
      text={t(text)}
    >
      {state === 'failed' ? <PillButton text={t('common.retry')} onPress={onRetry} /> : null}
    </ListMessage>
  );
}
