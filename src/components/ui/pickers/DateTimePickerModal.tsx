import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ModalLayer } from '@/components/ui/dialogs';
import { PickerCard, type PickerCardProps } from './PickerCard';

export interface DateTimePickerModalProps extends PickerCardProps {
  visible: boolean;
}

/** Picks a day or a time of day. It reports the choice; the caller shows and hides it. */
export function DateTimePickerModal(props: DateTimePickerModalProps) {
  const { visible, title, onCancel } = props;
  const opening = useOpenings(visible);
  return (
    <ModalLayer visible={visible} label={title} onRequestClose={onCancel}>
      <View style={styles.backdrop}>
        <PickerCard key={`${opening}|${beginningOf(props)}`} {...props} />
      </View>
    </ModalLayer>
  );
}

const MINUTE_MS = 60_000;

/**
 * A new value or new bounds begin a new choice. Callers often pass "now" afresh at every render, so a few
 * moments' difference is none.
 */
function beginningOf({ mode, value, minimumDate, maximumDate }: DateTimePickerModalProps): string {
  const minute = Math.floor(value.getTime() / MINUTE_MS);
  return [mode, minute, minimumDate?.toDateString(), maximumDate?.toDateString()].join('|');
}

/** Counts them: a picker that is opened again while it still fades away begins anew too. */
function useOpenings(visible: boolean): number {
  const [last, setLast] = useState({ visible, count: 0 });
  if (last.visible !== visible) setLast({ visible, count: last.count + (visible ? 1 : 0) });
  return last.count;
}

const styles = StyleSheet.create({
  backdrop: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 20,
    backgroundColor: 'rgba(0, 0, 0, 0.45)',
  },
});
