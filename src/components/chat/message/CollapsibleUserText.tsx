import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { Pressable, StyleSheet, Text, type TextProps, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { withAlpha } from '@/components/ui/theme';
import { onLineCount } from './onLineCount';

interface CollapsibleUserTextProps extends TextProps {
  text: string;
  /** Into which the last lines fade. */
  bubbleColor: string;
  textColor: string;
}

/** What the user wrote; a long text folds after its first lines. */
export function CollapsibleUserText({ text, bubbleColor, textColor, ...rest }: CollapsibleUserTextProps) {
  const { t } = useLocalization();
  const [isCollapsible, setIsCollapsible] = useState(false);
  const [isExpanded, setIsExpanded] = useState(false);
  const isCollapsed = isCollapsible && !isExpanded;
  const canFade = /^#[\da-f]{6}$/i.test(bubbleColor);
  const watching = onLineCount((lines) => setIsCollapsible(lines > MOST_LINES));
  return (
    <View>
      <View>
        <Text
          {...rest}
          {...(isCollapsible ? null : watching)}
          numberOfLines={isCollapsed ? MOST_LINES : undefined}
        >
          {text}
        </Text>
        {isCollapsed && canFade ? (
          <LinearGradient colors={[withAlpha(bubbleColor, 0), bubbleColor]} style={styles.fade} />
        ) : null}
      </View>
      {isCollapsible ? (
        <Pressable
          role="button"
          aria-expanded={isExpanded}
          hitSlop={SLOP}
          onPress={() => setIsExpanded(!isExpanded)}
          style={styles.toggle}
        >
          <Text style={[styles.toggleText, { color: textColor }]}>
            {t(isExpanded ? 'chat.ux.collapse' : 'chat.ux.expand')}
          </Text>
        </Pressable>
      ) : null}
    </View>
  );
}

const MOST_LINES = 12;
const SLOP = { top: 6, bottom: 6, left: 8, right: 8 };

const styles = StyleSheet.create({
  fade: { position: 'absolute', left: 0, right: 0, bottom: 0, height: 40, pointerEvents: 'none' },
  toggle: { alignSelf: 'flex-start', marginTop: 4 },
  toggleText: { fontSize: 14, fontWeight: '600', opacity: 0.85 },
});
