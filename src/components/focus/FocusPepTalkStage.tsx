import { useEffect, useEffectEvent, useRef } from 'react';
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { ModalLayer } from '@/components/ui/dialogs';
import type { Picture } from '@/components/ui/illustrations';
import { useThemeContext } from '@/components/ui/theme';
import { playSpeechClip, stopSpeaking } from '@/services/voice/speech';
import { PepTalkHeading } from './stage/PepTalkHeading';
import { PepTalkLine } from './stage/PepTalkLine';
import { StageButtons } from './stage/StageButtons';
import { usePepTalkLines } from './stage/usePepTalkLines';

export interface FocusPepTalkStageProps {
  visible: boolean;
  taskTitle: string;
  pepTalk: string;
  /** The pep talk as it is spoken: a path of the service, or an address. */
  audioUrl: string | null;
  isLoading: boolean;
  /** Of the start button. */
  accentColor: string;
  coverImage?: Picture;
  onStart: () => void;
  /** Also the phone's back. */
  onCancel: () => void;
}

/** The moment between the wish to focus and the running timer: the task, and a few good words. */
export function FocusPepTalkStage({ visible, ...stage }: FocusPepTalkStageProps) {
  const { t } = useLocalization();
  const cancel = () => {
    stopSpeaking();
    stage.onCancel();
  };
  return (
    <ModalLayer visible={visible} label={t('focus.dialogs.pep_talk.title')} onRequestClose={cancel}>
      <Stage {...stage} onCancel={cancel} />
    </ModalLayer>
  );
}

function Stage(props: Omit<FocusPepTalkStageProps, 'visible'>) {
  const { pepTalk, audioUrl, isLoading } = props;
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const { width, height } = useWindowDimensions();
  const { top, bottom, left, right } = useSafeAreaInsets();
  const { line, restart } = usePepTalkLines(isLoading ? '' : pepTalk, props.taskTitle);
  const hasStarted = useRef(false);
  const isWide = width > height;

  const speak = useEffectEvent(() => {
    if (!isLoading && audioUrl && pepTalk.trim()) playSpeechClip(audioUrl);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each new talk is spoken once
  useEffect(() => speak(), [audioUrl, isLoading, pepTalk]);
  useEffect(
    () => () => {
      // Who has started goes on listening.
      if (!hasStarted.current) stopSpeaking();
    },
    [],
  );

  const replay = () => {
    if (isLoading) return;
    if (audioUrl && pepTalk.trim()) playSpeechClip(audioUrl);
    restart();
  };
  const start = () => {
    hasStarted.current = true;
    props.onStart();
  };
  return (
    <View
      style={[
        styles.stage,
        {
          backgroundColor: colors.background,
          paddingTop: top + (isWide ? 16 : 32),
          paddingBottom: bottom + (isWide ? 12 : 28),
          paddingLeft: left + 32,
          paddingRight: right + 32,
        },
      ]}
    >
      <Pressable
        role="button"
        aria-label={t('focus.dialogs.pep_talk.title')}
        onPress={replay}
        style={[styles.talk, isWide && styles.beside]}
      >
        <PepTalkHeading taskTitle={props.taskTitle} coverImage={props.coverImage} />
        <PepTalkLine isLoading={isLoading} line={line} />
      </Pressable>
      <StageButtons accentColor={props.accentColor} onStart={start} onCancel={props.onCancel} />
    </View>
  );
}

const styles = StyleSheet.create({
  stage: StyleSheet.absoluteFill,
  talk: { flex: 1, borderRadius: 26, outlineOffset: 8 },
  beside: { flexDirection: 'row', alignItems: 'center', gap: 32 },
});
