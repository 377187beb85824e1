import { type StyleProp, StyleSheet, Text, type TextStyle, View } from 'react-native';
import { Spinner } from '@/components/shell/Spinner';
import { ModalLayer } from '@/components/ui/dialogs';

interface Props {
  visible: boolean;
  text?: string;
  textStyle?: StyleProp<TextStyle>;
}

/** Holds every touch back while something runs that the whole screen waits for. */
export function LoadingOverlay({ visible, text, textStyle }: Props) {
  return (
    <ModalLayer visible={visible} label={text} onRequestClose={() => {}}>
      <View style={styles.backdrop}>
        <View style={styles.box}>
          <Spinner size="large" color="#FFFFFF" />
          {text ? <Text style={[styles.text, textStyle]}>{text}</Text> : null}
        </View>
      </View>
    </ModalLayer>
  );
}

const styles = StyleSheet.create({
  backdrop: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  box: {
    minWidth: 120,
    padding: 20,
    gap: 12,
    alignItems: 'center',
    borderRadius: 10,
    backgroundColor: 'rgba(0, 0, 0, 0.8)',
  },
  text: { fontSize: 16, textAlign: 'center', color: '#FFFFFF' },
});
