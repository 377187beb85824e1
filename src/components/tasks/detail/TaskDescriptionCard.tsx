import { useEffect, useRef, useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Glyph } from '@/components/ui/glyphs';
import { holdAction } from '@/components/ui/keyboard';
import { ChatMarkdown, preprocessMarkdown } from '@/components/ui/markdown';
import { FOCUS_INSIDE, RADIUS, SPACE, useThemeContext } from '@/components/ui/theme';
import { useLeftDraft } from '@/hooks/tasks/useLeftDraft';
import { clock } from '@/platform/clock';
import { dropFormDraft, readFormDraft } from '@/store/shell/formDrafts';
import { descriptionMarkdown } from './descriptionMarkdown';
import { TaskDescriptionEditor } from './TaskDescriptionEditor';

interface TaskDescriptionCardProps {
  title: string;
  description?: string | null;
  /** Under it waits what was written and isn't saved yet, also when the app goes away in the middle of it. */
  draftKey: string;
  /** Left out, the description can only be read. */
  onDescriptionChange?: (description: string) => void;
}

const FOLDED_HEIGHT = 110;
const DOUBLE_TAP_MS = 300;

/** What is to be known of a task. A tap unfolds a long text, two taps open it for writing. */
export function TaskDescriptionCard(props: TaskDescriptionCardProps) {
  const { title, description, draftKey, onDescriptionChange } = props;
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const text = description ?? '';
  const [height, setHeight] = useState(0);
  const [isExpanded, setIsExpanded] = useState(false);
  const isLeft = useLeftDraft(draftKey) !== null;
  /** Null until somebody opens or closes the editor: so long it is open when it was left in the middle. */
  const [isOpened, setIsOpened] = useState<boolean | null>(null);
  const lastTapAt = useRef(0);
  const isLong = height > FOLDED_HEIGHT;
  const isFolded = !isExpanded && (isLong || height === 0);

  // Nothing tells sooner that it is saved: a change of a series is only made after a question.
  useEffect(() => {
    if (readFormDraft<string>(draftKey)?.trim() === text.trim()) dropFormDraft(draftKey);
  }, [draftKey, text]);

  const tap = () => {
    const now = clock.now();
    const isSecond = now - lastTapAt.current < DOUBLE_TAP_MS;
    lastTapAt.current = isSecond ? 0 : now;
    // Where nothing is written yet, there is nothing else that a tap could mean.
    if (onDescriptionChange && (isSecond || !text)) setIsOpened(true);
    else if (isLong) setIsExpanded(!isExpanded);
  };
  const finish = (written: string) => {
    setIsOpened(false);
    if (written.trim() === text.trim()) return dropFormDraft(draftKey);
    setIsExpanded(false);
    onDescriptionChange?.(written.trim());
  };
  return (
    <View style={[styles.card, { backgroundColor: colors.card.background }]}>
      <Pressable
        // A text may have links, which nobody finds within a button.
        role={text ? 'group' : 'button'}
        {...(text && onDescriptionChange && holdAction(t('controls.edit'), () => setIsOpened(true)))}
        disabled={!text && !onDescriptionChange}
        onPress={tap}
        style={styles.area}
      >
        {text ? (
          <View style={isFolded && styles.folded}>
            <View onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>
              <ChatMarkdown config={descriptionMarkdown(colors)}>{preprocessMarkdown(text)}</ChatMarkdown>
            </View>
          </View>
        ) : (
          <Text style={[styles.hint, { color: colors.textSecondary }]}>
            {t('tasks.detail.description_hint')}
          </Text>
        )}
        {text && isLong ? (
          <View style={styles.toggle}>
            <Text style={[styles.toggleText, { color: colors.button.primary }]}>
              {t(isExpanded ? 'tasks.detail.collapse' : 'tasks.detail.expand')}
            </Text>
            <Glyph
              name={isExpanded ? 'chevron-up' : 'chevron-down'}
              size={11}
              color={colors.button.primary}
            />
          </View>
        ) : null}
      </Pressable>
      {onDescriptionChange ? (
        <TaskDescriptionEditor
          visible={isOpened ?? isLeft}
          title={title}
          description={text}
          draftKey={draftKey}
          onClose={finish}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    marginBottom: SPACE.m,
    borderRadius: RADIUS.paper,
  },
  area: { paddingHorizontal: 20, paddingVertical: SPACE.l, borderRadius: RADIUS.paper, ...FOCUS_INSIDE },
  folded: { maxHeight: FOLDED_HEIGHT, overflow: 'hidden' },
  hint: { minHeight: 22, fontSize: 15, lineHeight: 22 },
  toggle: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-end', gap: 6, marginTop: SPACE.s },
  toggleText: { fontSize: 14, fontWeight: '500' },
});
