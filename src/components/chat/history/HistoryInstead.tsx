import { ListLoadFailed } from '@/components/shell/ListLoadFailed';
import { ListMessage } from '@/components/shell/ListMessage';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Spinner } from '@/components/shell/Spinner';
import { Glyph } from '@/components/ui/glyphs';
import { useThemeContext } from '@/components/ui/theme';
import type { HistorySituation } from './types';

interface Props {
  state: HistorySituation;
  onRetry: () => void;
}

const TEXTS = {
  narrowed: ['search', 'ai_memory.chat_history_no_results', 'ai_memory.chat_history_no_results_description'],
  empty: ['comments-o', 'ai_memory.chat_history_empty_title', 'ai_memory.chat_history_empty_description'],
} as const;

/** What stands in place of messages. */
export function HistoryInstead({ state, onRetry }: Props) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const color = colors.textSecondary;
  if (state === 'searching') return <Spinner style={{ paddingVertical: 56 }} color={color} />;
  if (state === 'failed') {
    return (
      <ListLoadFailed
        picture={<Glyph name="exclamation-circle" size={48} color={color} />}
        onRetry={onRetry}
      />
    );
  }
  const [icon, title, text] = TEXTS[state];
  return (
    <ListMessage
      picture={<Glyph name={icon} size={state === 'empty' ? 64 : 48} color={color} />}
      title={t(title)}
      text={t(text)}
    />
  );
}
