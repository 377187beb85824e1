import { LinearGradient } from 'expo-linear-gradient';
import { useContext, useRef, useState } from 'react';
import { Pressable, StyleSheet, Text, type TextProps, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { withAlpha } from '@/components/ui/theme';
import { ChatScrollContext } from './ChatScrollContext';
import { onLineCount } from './onLineCount';

interface CollapsibleUserTextProps extends TextProps {
  rowKey?: string;
  text: string;
  /** Into which the last lines fade. */
  bubbleColor: string;
  textColor: string;
}

/** What the user wrote; a long text folds after its first lines. */
export function CollapsibleUserText({ rowKey, ...props }: CollapsibleUserTextProps) {
  const { text, bubbleColor, textColor, ...rest } = props;
  if (text.length < SURELY_SHORT && !text.includes('\n')) return <Text {...rest}>{text}</Text>;
  return <FoldingText key={rowKey} {...props} />;
}

function FoldingText({ text, bubbleColor, textColor, ...rest }: Omit<CollapsibleUserTextProps, 'rowKey'>) {
  const [isCollapsible, setIsCollapsible] = useState(false);
  const [isExpanded, setIsExpanded] = useState(false);
  const { keepTopOnToggle } = useContext(ChatScrollContext);
  const frame = useRef<View>(null);
  const isCollapsed = isCollapsible && !isExpanded;
  const canFade = /^#[\da-f]{6}$/i.test(bubbleColor);
  const watching = isCollapsible
    ? null
    : onLineCount((lines) => lines > MOST_LINES && setIsCollapsible(true));
  const toggle = () => {
    if (frame.current) keepTopOnToggle(frame.current);
    setIsExpanded(!isExpanded);
  };
  return (
    <View ref={frame}>
      <View>
        <Text {...rest} {...watching} numberOfLines={isCollapsed ? MOST_LINES : undefined}>
          {isExpanded ? text : text.slice(0, MOST_SIGNS)}
        </Text>
        {isCollapsed && canFade ? (
          <LinearGradient colors={[withAlpha(bubbleColor, 0), bubbleColor]} style={styles.fade} />
        ) : null}
      </View>
      {isCollapsible ? <FoldToggle isExpanded={isExpanded} color={textColor} onPress={toggle} /> : null}
    </View>
  );
}

interface FoldToggleProps {
  isExpanded: boolean;
  color: string;
  onPress: () => void;
}

/** Opens a long text, or folds it again. */
export function FoldToggle({ isExpanded, color, onPress }: FoldToggleProps) {
  const { t } = useLocalization();
  return (
    <Pressable
      role="button"
      aria-expanded={isExpanded}
      hitSlop={SLOP}
      onPress={onPress}
      style={styles.toggle}
    >
      <Text style={[styles.toggleText, { color }]}>
        {t(isExpanded ? 'chat.ux.collapse' : 'chat.ux.expand')}
      </Text>
    </Pressable>
  );
}

const MOST_LINES = 12;
/** More than fit into them, and few enough to be drawn at once: a message may have a hundred thousand. */
export const MOST_SIGNS = 4000;
/** So few characters fit into the lines above also in the largest letters. */
const SURELY_SHORT = 60;
const SLOP = { top: 6, bottom: 6, left: 8, right: 8 };

const styles = StyleSheet.create({
  fade: { position: 'absolute', left: 0, right: 0, bottom: 0, height: 40, pointerEvents: 'none' },
  toggle: { alignSelf: 'flex-start', marginTop: 4 },
  toggleText: { fontSize: 14, fontWeight: '600', opacity: 0.85 },
});
