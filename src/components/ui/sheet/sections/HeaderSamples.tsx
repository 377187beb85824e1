/*
 * Lays out a sample header bar, the header buttons in their states, and two dropdown menus that
 * share one list of items. Nearly every press ends in the same place: it writes a word into
 * picked, and the caption at the bottom shows it. The calendar toggle is the exception and flips
 * its own flag, which it gets back as a prop.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { DropdownMenu, type DropdownMenuItem, Header, HeaderSaveButton } from '@/components/ui/header';
import { useThemeContext } from '@/components/ui/theme';
import { Caption, SampleGroup, SampleRow } from '../Sample';

export function HeaderSamples() {
  const { colors } = useThemeContext();
  const [calendar, setCalendar] = useState(false);
  const [picked, setPicked] = useState('nothing yet');
  // Built inside the component because the handlers close over setPicked. Both menus get this same
  // array, so an item added here appears in each. The entries differ on purpose: one has a
  // subtitle, one a colour of its own.
  const items: DropdownMenuItem[] = [
    { id: 'edit', title: 'Edit', icon: 'pencil', onPress: () => setPicked('Edit') },
    {
      id: 'archive',
      title: 'Put into the archive',
      subtitle: 'It can come back at any time',
      icon: 'archive',
      onPress: () => setPicked('Archive'),
    },
    { id: 'delete', title: 'Delete', icon: 'trash-o', color: '#FF3B30', onPress: () => setPicked('Delete') },
  ];
  // The three save buttons stand for ready, disabled and loading, with fixed props, so pressing
  // one never moves it to another state. The second menu opens from a text label and is placed to
  // the left and above, which shows the placement props next to the plain menu in the bar.
  return (
    <SampleGroup title="Header and menu" from="@/components/ui/header">
      <View style={[styles.bar, { borderColor: colors.border }]}>
        <Header.BackButton onPress={() => setPicked('Back')} />
        <Text style={[styles.title, { color: colors.text }]}>Reading list</Text>
        <DropdownMenu items={items} accessibilityLabel="Reading list" />
      </View>
      <SampleRow>
        <Header.AddButton onPress={() => setPicked('Add')} />
        <Header.EditButton onPress={() => setPicked('Edit')} />
        <Header.ViewToggleButton isCalendarView={calendar} onPress={() => setCalendar(!calendar)} />
        <HeaderSaveButton loading={false} onPress={() => setPicked('Save')} />
        <HeaderSaveButton loading={false} disabled onPress={() => setPicked('Save')} />
        <HeaderSaveButton loading onPress={() => setPicked('Save')} />
        <DropdownMenu
          items={items}
          triggerLabel="Newest first"
          position="left"
          verticalPosition="above"
          headerContent={
            <View style={styles.menuHeading}>
              <Caption text="Sort by" />
            </View>
          }
        />
      </SampleRow>
      <SampleRow>
        <Caption text={`Pressed: ${picked}`} />
      </SampleRow>
    </SampleGroup>
  );
}

/**
 * The bar draws its own top and bottom border because it stands in the middle of a sheet here, not
 * at the edge of a screen.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 56,
    paddingHorizontal: 8,
    borderTopWidth: 1,
    borderBottomWidth: 1,
  },
  title: { fontSize: 18, fontWeight: '600' },
  menuHeading: { paddingHorizontal: 10, paddingTop: 6 },
});
