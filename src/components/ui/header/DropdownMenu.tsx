import { usePathname } from 'expo-router';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { clock } from '@/platform/clock';
import { lazyPart } from '@/platform/lazyPart';
import { DropdownTrigger } from './DropdownTrigger';
import type { Box } from './menuPlace';
import type { DropdownMenuItem, DropdownMenuProps } from './types';
import { useTriggerBox } from './useTriggerBox';

const DropdownPanel = lazyPart(async () => (await import('./DropdownPanel')).DropdownPanel);

export const loadMenus = DropdownPanel.load;

/** The menu is gone before its entry's work, often a navigation or a dialog, begins. */
const ACTION_DELAY_MS = 100;

/** A small menu that hangs from its button. */
export function DropdownMenu(props: DropdownMenuProps) {
  const path = usePathname();
  const [open, setOpen] = useState<{ box: Box; path: string } | null>(null);
  const { trigger, tryMeasure } = useTriggerBox();

  // A menu belongs to the screen on which it was opened.
  if (open && open.path !== path) setOpen(null);

  const hideDropdown = () => setOpen(null);
  const openDropdown = () => tryMeasure((box) => setOpen({ box, path }));
  const handleItemPress = (item: DropdownMenuItem) => {
    hideDropdown();
    clock.setTimeout(item.onPress, ACTION_DELAY_MS);
  };

  return (
    <View ref={trigger} collapsable={false} style={styles.trigger}>
      <DropdownTrigger {...props} expanded={open !== null} onPress={open ? hideDropdown : openDropdown} />
      {open ? (
        <DropdownPanel {...props} trigger={open.box} onClose={hideDropdown} onItemPress={handleItemPress} />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({ trigger: { alignSelf: 'center' } });
