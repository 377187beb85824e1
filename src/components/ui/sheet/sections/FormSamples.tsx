/*
 * Puts the form pieces together as one small habit form, with tips, a row, a text field, delete
 * buttons and an emoji picker. The tip state from one hook drives both tip cards and the button
 * that toggles them, so they open and close together. A picked emoji flows back into the icon of
 * the habit row. Nothing typed or picked here is stored by this component, which keeps it in local
 * state.
 */
import { useState } from 'react';
import { Text, TextInput, View } from 'react-native';
import { HabitIcon } from '@/components/ui/doodles/HabitIcon';
import {
  DeleteButton,
  EmojiPicker,
  FeatureTip,
  FeatureTipButton,
  FormSection,
  FormTip,
  formStyles,
  useFeatureTipState,
  useFormColors,
} from '@/components/ui/form';
import { useThemeContext } from '@/components/ui/theme';
import { getIconFromEmoji, habitDoodleFor } from '@/domain/vocabulary';
import { SampleGroup, SampleRow, ShowButton } from '../Sample';

const TIPS = ['Begin so small that you cannot fail.', 'Tie it to something you do every day anyway.'];

export function FormSamples() {
  const { colors } = useThemeContext();
  const paper = useFormColors();
  // Until loaded is true both tips stay hidden and the toggle is left out, so a tip cannot flash
  // up before its state is known. FeatureTip gets the same key as this hook, so change the two
  // together.
  const tip = useFeatureTipState('design_sheet');
  // One picker serves both buttons: any value but null opens it, and 'doodles' also hands it
  // habitDoodleFor to draw with. Selecting does not reset this value; that happens in onClose.
  const [shown, setShown] = useState<'emoji' | 'doodles' | null>(null);
  const [emoji, setEmoji] = useState('💧');
  // Either delete button would just empty this field. The second one is held in its loading state
  // for show, since isLoading is constant.
  const [name, setName] = useState('');
  return (
    <SampleGroup title="Form pieces" from="@/components/ui/form">
      <FormTip tips={TIPS} visible={tip.loaded && tip.expanded} onDismiss={tip.collapse} />
      <FormSection title="Habit" accessory={tip.loaded ? <FeatureTipButton onPress={tip.toggle} /> : null}>
        <View style={formStyles.row}>
          <HabitIcon icon={getIconFromEmoji(emoji)} size={36} />
          <View style={formStyles.rowText}>
            <Text style={[formStyles.rowLabel, { color: colors.text }]}>Drink water</Text>
            <Text style={[formStyles.rowHint, { color: colors.textSecondary }]}>
              Every day, eight glasses
            </Text>
          </View>
        </View>
        <View style={{ paddingHorizontal: 16, paddingBottom: 16 }}>
          <TextInput
            value={name}
            onChangeText={setName}
            aria-label="Name"
            placeholder="Name"
            placeholderTextColor={colors.input.placeholder}
            style={[formStyles.input, { color: colors.text, backgroundColor: paper.well }]}
          />
        </View>
      </FormSection>
      <FeatureTip
        tipKey="design_sheet"
        tips={TIPS}
        visible={tip.loaded && tip.expanded}
        onDismiss={tip.collapse}
        style={{ margin: 16 }}
      />
      <SampleRow>
        <ShowButton text="Emoji" onPress={() => setShown('emoji')} />
        <ShowButton text="Emoji as doodles" onPress={() => setShown('doodles')} />
      </SampleRow>
      <View style={{ paddingHorizontal: 16 }}>
        <DeleteButton text="Delete habit" onPress={() => setName('')} />
        <DeleteButton text="Delete habit" loadingText="Deleting …" isLoading onPress={() => setName('')} />
      </View>
      <EmojiPicker
        visible={shown !== null}
        selectedEmoji={emoji}
        doodleFor={shown === 'doodles' ? habitDoodleFor : undefined}
        onSelect={setEmoji}
        onClose={() => setShown(null)}
      />
    </SampleGroup>
  );
}
