import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { useThemeContext } from '@/components/ui/theme';
import type { Task } from '@/domain/tasks/task';
import {
  AnimatedCheckbox,
  CelebrationParticle,
  celebrationStyles,
  NiceText,
  PARTICLE_COLORS,
} from '../celebration';
import { besideLine, cardType } from './cardType';

interface Props {
  step: Task;
  isTicked: boolean;
  isCelebrating: boolean;
  focusColor: string;
  roomy: boolean;
  onToggle: () => void;
  onCelebrated: () => void;
  onSpeak?: (step: Task) => void;
}

/** The step that is on now, and the little feast when it is done. */
export function StepRow({ step, isTicked, isCelebrating, focusColor, roomy, ...on }: Props) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const type = cardType(roomy);
  const struck = isTicked && styles.struck;
  const words = (
    <>
      <Text
        numberOfLines={roomy ? 4 : 3}
        style={[type.title, { color: isTicked ? colors.textSecondary : colors.text }, struck]}
      >
        {step.title}
      </Text>
      {step.description ? (
        <Text
          numberOfLines={10}
          style={[type.description, { color: colors.text, opacity: isTicked ? 0.6 : 0.8 }, struck]}
        >
          {step.description}
        </Text>
      ) : null}
    </>
  );
  return (
    <View style={styles.row}>
      <AnimatedCheckbox
        focusColor={focusColor}
        isChecked={isTicked}
        label={step.title}
        onPress={on.onToggle}
        style={besideLine(type.title)}
      />
      {on.onSpeak ? (
        <Pressable role="button" onPress={() => on.onSpeak?.(step)} style={styles.words}>
          {words}
        </Pressable>
      ) : (
        <View style={styles.words}>{words}</View>
      )}
      {isCelebrating ? (
        <>
          <NiceText text={t('tasks.detail.nice_job')} onComplete={on.onCelebrated} />
          <View style={celebrationStyles.particlesContainer}>
            {PARTICLE_COLORS.map((_, index) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: a dot is its place
              <CelebrationParticle key={index} index={index} delay={100 * index} />
            ))}
          </View>
        </>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12 },
  words: { flex: 1, borderRadius: 6 },
  struck: { textDecorationLine: 'line-through' },
});
