import { useState } from 'react';
import { Pressable, ScrollView, StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Glyph, type MaterialGlyph } from '@/components/ui/glyphs';
import { FOCUS_INSIDE, type ThemeColors, useThemeContext } from '@/components/ui/theme';
import {
  type BatchCounts,
  type BatchOutcome,
  batchOutcomeOf,
  batchSummary,
} from '@/domain/chat/batchOutcome';
import { BatchCardRow, type BatchRow } from './BatchCardRow';
import { CardFrame } from './CardFrame';
import { CardLabel, CardLabels, CardRow } from './CardRow';
import { useBatchCardAnimation } from './useBatchCardAnimation';

/** The outcome of one action on many things: what came of it, and each of them on demand. */
export function BatchCard({ texts, icon, isEdit, rows, onPress, ...counts }: Props) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const animation = useBatchCardAnimation();
  const { isExpanded, toggleExpand, chevronStyle, contentStyle } = animation;
  const [hasOpened, setHasOpened] = useState(false);
  if (isExpanded && !hasOpened) setHasOpened(true);
  const { successCount, failureCount, totalProcessed } = counts;
  const outcome = batchOutcomeOf(counts);
  const color = outcomeColor(outcome, colors);
  const title = t(isEdit ? EDIT_TITLES[outcome] : `${texts}.card_title.${outcome}`, {
    count: outcome === 'all_failed' ? failureCount : successCount,
    success: successCount,
    total: totalProcessed,
  });
  // Tasks also say in colour how each of them went.
  const isColored = texts === 'batch_tasks';
  const summary = batchSummary(rows, counts, t);
  return (
    <CardFrame
      press={animation}
      style={styles.header}
      onPress={onPress ?? toggleExpand}
      aside={
        <Pressable
          role="button"
          aria-label={t(isExpanded ? 'chat.ux.collapse' : 'chat.ux.expand')}
          aria-expanded={isExpanded}
          onPress={toggleExpand}
          style={({ pressed }) => [styles.expand, FOCUS_INSIDE, pressed && styles.pressed]}
        >
          <Animated.View style={chevronStyle}>
            <Glyph family="rounded" name="chevron-down" size={16} color={colors.textSecondary} />
          </Animated.View>
        </Pressable>
      }
      below={
        <Animated.View style={[styles.region, contentStyle]} aria-hidden={!isExpanded}>
          {hasOpened ? (
            <ScrollView
              nestedScrollEnabled
              showsVerticalScrollIndicator={false}
              style={styles.list}
              contentContainerStyle={styles.rows}
            >
              {rows.map((row, index) => (
                <BatchCardRow
                  // biome-ignore lint/suspicious/noArrayIndexKey: entries stay where they are, and many have no id
                  key={`${index} ${row.name}`}
                  {...row}
                  isFirst={index === 0}
                  isColored={isColored}
                  onPress={isExpanded ? row.onPress : undefined}
                />
              ))}
            </ScrollView>
          ) : null}
        </Animated.View>
      }
    >
      <CardRow
        icon={{ family: 'material', name: icon, color }}
        title={title}
        hasChevron={false}
        titleLines={3}
      >
        {summary ? <CardLabel lines={1} text={summary} /> : null}
        <CardLabels>
          <CardLabel text={t(`${texts}.action_label`)} />
          <CardLabel
            color={isColored ? colors.status.success : undefined}
            text={t(`${texts}.stats.success`, { count: successCount })}
          />
          {failureCount > 0 ? (
            <CardLabel
              color={colors.status.error}
              text={t(`${texts}.stats.failed`, { count: failureCount })}
            />
          ) : null}
          <CardLabel text={t(`${texts}.stats.total`, { count: totalProcessed })} />
        </CardLabels>
      </CardRow>
    </CardFrame>
  );
}

/** What the section of the chat gives every card of a batch. */
export interface BatchCardProps extends BatchCounts {
  actionType?: string;
  onPress?: () => void;
}

interface Props extends BatchCardProps {
  /** Where the card's counts have their words. */
  texts: 'batch_tasks' | 'batch_fridge' | 'batch_consume' | 'batch_cabinet';
  icon: MaterialGlyph;
  /** What was there already was changed. */
  isEdit?: boolean;
  rows: BatchRow[];
}

const outcomeColor = (outcome: BatchOutcome, { status }: ThemeColors) =>
  ({ all_success: status.success, partial_success: status.warning, all_failed: status.error })[outcome];

const EDIT_TITLES = {
  all_success: 'batch_tasks.card_title.all_edit_success',
  partial_success: 'batch_tasks.card_title.partial_edit_success',
  all_failed: 'batch_tasks.card_title.all_edit_failed',
} as const;

const styles = StyleSheet.create({
  header: { paddingRight: 0 },
  expand: { alignSelf: 'stretch', width: 44, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.7 },
  region: { overflow: 'hidden' },
  list: { maxHeight: 280 },
  /** In line with the header's texts. */
  rows: { paddingLeft: 48, paddingRight: 14, paddingBottom: 4 },
});
