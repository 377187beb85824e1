import { Pressable, ScrollView, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { OnceOpened } from '@/components/shell/OnceOpened';
import { ModalLayer } from '@/components/ui/dialogs';
import { Glyph } from '@/components/ui/glyphs';
import { pickedByPress, tabStop } from '@/components/ui/keyboard';
import { useWindowInsets } from '@/components/ui/screen';
import {
  FOCUS_INSIDE,
  RADIUS,
  SPACE,
  TEXT_SIZE,
  TOUCH_HEIGHT,
  useThemeContext,
  withAlpha,
} from '@/components/ui/theme';

interface Props<Value> {
  visible: boolean;
  onClose: () => void;
  title: string;
  choices: readonly { value: Value; text: string }[];
  selected: number;
  onSelect: (value: Value) => void;
}

/** A short list from which one is chosen, in a sheet at the foot of the screen. */
export function ChoiceSheet<Value extends number>(props: Props<Value>) {
  return (
    <OnceOpened isOpen={props.visible}>
      <Sheet {...props} />
    </OnceOpened>
  );
}

function Sheet<Value extends number>(props: Props<Value>) {
  const { visible, onClose, title, choices, selected, onSelect } = props;
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const { bottom } = useWindowInsets();
  const maxHeight = useWindowDimensions().height * 0.7;
  const hasChoice = choices.some(({ value }) => value === selected);
  return (
    <ModalLayer visible={visible} animation="slide" label={title} onRequestClose={onClose}>
      <View style={styles.backdrop}>
        <View style={[styles.sheet, { maxHeight, backgroundColor: colors.card.background }]}>
          <View style={styles.header}>
            <Text role="heading" style={[styles.title, { color: colors.text }]}>
              {title}
            </Text>
            <Pressable
              role="button"
              aria-label={t('common.close')}
              hitSlop={8}
              onPress={onClose}
              style={({ pressed }) => [styles.close, pressed && { opacity: 0.6 }]}
            >
              <Glyph family="rounded" name="close" size={22} color={colors.textSecondary} />
            </Pressable>
          </View>
          <ScrollView style={styles.list} contentContainerStyle={{ paddingBottom: bottom + SPACE.m }}>
            <View role="radiogroup" {...pickedByPress} aria-label={title}>
              {choices.map(({ value, text }, index) => (
                <Choice
                  key={value}
                  text={text}
                  isChosen={value === selected}
                  isTabStop={hasChoice ? value === selected : index === 0}
                  onPress={() => {
                    onSelect(value);
                    onClose();
                  }}
                />
              ))}
            </View>
          </ScrollView>
        </View>
      </View>
    </ModalLayer>
  );
}

interface ChoiceProps {
  text: string;
  isChosen: boolean;
  isTabStop: boolean;
  onPress: () => void;
}

function Choice({ text, isChosen, isTabStop, onPress }: ChoiceProps) {
  const { colors } = useThemeContext();
  const { blue } = colors.accent;
  return (
    <Pressable
      role="radio"
      {...tabStop(isTabStop)}
      aria-checked={isChosen}
      onPress={onPress}
      style={({ pressed }) => [
        styles.choice,
        isChosen && { backgroundColor: withAlpha(blue, 0x18) },
        pressed && { opacity: 0.6 },
      ]}
    >
      <Text style={[styles.text, { color: isChosen ? blue : colors.text }]}>{text}</Text>
      {isChosen ? <Glyph name="check" size={15} color={blue} /> : null}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  backdrop: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'flex-end',
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  sheet: {
    width: '100%',
    maxWidth: 520,
    borderTopLeftRadius: RADIUS.paper,
    borderTopRightRadius: RADIUS.paper,
  },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: SPACE.m,
    padding: SPACE.l,
  },
  title: { flexShrink: 1, fontSize: TEXT_SIZE.title, fontWeight: '600' },
  close: { borderRadius: 11 },
  list: { maxHeight: 400 },
  choice: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: TOUCH_HEIGHT,
    marginHorizontal: SPACE.s,
    paddingHorizontal: SPACE.m,
    borderRadius: RADIUS.button,
    ...FOCUS_INSIDE,
  },
  text: { fontSize: TEXT_SIZE.field },
});
