import { router } from 'expo-router';
import { useState } from 'react';
import { Keyboard, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { type Box, Header, useTriggerBox } from '@/components/ui/header';
import { withReturnTo } from '@/components/ui/navigation';
import type { CalendarViewMode } from '@/domain/calendar/calendarPlace';
import { CalendarViewMenu } from './CalendarViewMenu';

interface Props {
  mode: CalendarViewMode;
  onModeChange: (mode: CalendarViewMode) => void;
}

/** At the right end of the header: another view, and a new task. */
export function CalendarButtons({ mode, onModeChange }: Props) {
  const { t } = useLocalization();
  const { width } = useWindowDimensions();
  const { trigger, tryMeasure } = useTriggerBox();
  const [menu, setMenu] = useState<Box | null>(null);
  const close = () => setMenu(null);
  const open = () => {
    Keyboard.dismiss();
    tryMeasure(setMenu);
  };
  const create = () => {
    Keyboard.dismiss();
    router.push({ pathname: '/task-form', params: withReturnTo({}, '/calendar') });
  };
  return (
    <View style={styles.buttons}>
      <View ref={trigger} collapsable={false}>
        <Header.Button
          icon="grid"
          iconFamily="rounded"
          size={20}
          accessibilityLabel={t(`calendar.view_${mode}`)}
          testID="calendar-view"
          onPress={open}
        />
      </View>
      <Header.AddButton testID="create-task-fab" onPress={create} />
      {menu ? (
        <CalendarViewMenu
          anchor={{ top: menu.y + menu.height + 8, right: width - menu.x - menu.width }}
          activeMode={mode}
          onClose={close}
          onSelect={(next) => {
            close();
            onModeChange(next);
          }}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({ buttons: { flexDirection: 'row' } });
