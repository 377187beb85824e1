import { useEffect } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';
import { ModalLayer } from '@/components/ui/dialogs';
import { springOf, useReduceMotion } from '@/components/ui/motion';
import { useWindowInsets } from '@/components/ui/screen';
import { RADIUS, useThemeContext } from '@/components/ui/theme';
import { DropdownEntry } from './DropdownEntry';
import { MENU_COLORS } from './menuColors';
import { type Box, MENU_EDGE, menuPlace } from './menuPlace';
import type { DropdownMenuItem, DropdownMenuProps } from './types';

interface DropdownPanelProps extends DropdownMenuProps {
  trigger: Box;
  onClose: () => void;
  onItemPress: (item: DropdownMenuItem) => void;
}

/** The open menu, above everything, with an arrow to its trigger. */
export function DropdownPanel({
  items,
  trigger,
  position = 'right',
  verticalPosition = 'below',
  iconFamily = 'classic',
  menuWidth,
  fitContent = false,
  headerContent,
  accessibilityLabel,
  onClose,
  onItemPress,
}: DropdownPanelProps) {
  const { currentTheme } = useThemeContext();
  const window = useWindowDimensions();
  const insets = useWindowInsets();
  const arrival = useMenuArrival();
  const palette = MENU_COLORS[currentTheme];
  const place = menuPlace({
    trigger,
    windowWidth: window.width,
    topInset: insets.top,
    position,
    verticalPosition,
    entries: items.length,
    hasHeader: Boolean(headerContent),
  });
  const width = menuWidth
    ? { width: menuWidth }
    : { minWidth: fitContent ? undefined : 180, maxWidth: window.width - 2 * MENU_EDGE };
  const arrowEdge =
    verticalPosition === 'above'
      ? { bottom: -7, borderTopWidth: 8, borderTopColor: palette.background }
      : { top: -7, borderBottomWidth: 8, borderBottomColor: palette.background };

  return (
    <ModalLayer visible animation="none" label={accessibilityLabel} onRequestClose={onClose}>
      <View style={StyleSheet.absoluteFill} onStartShouldSetResponder={always} onResponderRelease={onClose}>
        <Animated.View
          onStartShouldSetResponder={always}
          style={[
            styles.menu,
            { top: place.top, [position]: place.side, backgroundColor: palette.background },
            width,
            arrival,
          ]}
        >
          <View style={[styles.arrow, { [position]: place.arrow }, arrowEdge]} />
          <ScrollView
            bounces={false}
            showsVerticalScrollIndicator={false}
            style={{ maxHeight: window.height - place.top - insets.bottom - 2 * MENU_EDGE }}
          >
            {headerContent ? <View style={styles.header}>{headerContent}</View> : null}
            <View role="menu">
              {items.map((item) => (
                <DropdownEntry
                  key={item.id}
                  item={item}
                  iconFamily={iconFamily}
                  fitContent={fitContent}
                  onPress={() => onItemPress(item)}
                />
              ))}
            </View>
          </ScrollView>
        </Animated.View>
      </View>
    </ModalLayer>
  );
}

const always = () => true;

function useMenuArrival() {
  const still = useReduceMotion();
  const progress = useSharedValue(still ? 1 : 0);
  useEffect(() => {
    progress.set(withSpring(1, springOf(200, 18)));
  }, [progress]);
  return useAnimatedStyle(() => ({
    opacity: Math.min(1, progress.value),
    transform: [{ translateY: -8 * (1 - progress.value) }, { scale: 0.85 + 0.15 * progress.value }],
  }));
}

const styles = StyleSheet.create({
  menu: {
    position: 'absolute',
    borderRadius: RADIUS.small,
    padding: 6,
    boxShadow: '0 8px 28px rgba(0, 0, 0, 0.18)',
  },
  arrow: {
    position: 'absolute',
    width: 0,
    height: 0,
    borderLeftWidth: 8,
    borderRightWidth: 8,
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
  },
  header: { marginBottom: 8 },
});
