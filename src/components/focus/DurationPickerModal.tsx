import { useState } from 'react';
import { Pressable, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { DialogButtons, DialogFrame, getDialogTheme, PillButton } from '@/components/ui/dialogs';
import { useThemeContext } from '@/components/ui/theme';
import type { FocusMode, TimerConfig } from '@/domain/focus/focusRecords';
import { formatTime } from '@/domain/time';
import { clock } from '@/platform/clock';
import { DurationFace } from './DurationFace';
import { FACE_SIZE } from './durationRules';
import type { DurationPickerModalProps } from './props';
import { isLowWindow } from './view/isLowWindow';

/** Sets how long the next session will be, and of which kind. */
export function DurationPickerModal(props: DurationPickerModalProps) {
  const { visible, currentDuration, currentMode = 'focus', onCancel } = props;
  const { t } = useLocalization();
  const window = useWindowDimensions();
  const isLow = isLowWindow(window);
  const [picked, setPicked] = useState({ minutes: 25, mode: currentMode });
  const opened = visible ? `${currentDuration} ${currentMode}` : null;
  const [shownFor, setShownFor] = useState<string | null>(null);
  // Each opening begins with what is set.
  if (opened !== shownFor) {
    setShownFor(opened);
    if (opened) setPicked({ minutes: toMinutes(currentDuration), mode: currentMode });
  }

  const confirm = () => {
    if (props.currentMode && picked.mode !== props.currentMode) props.onModeChange?.(picked.mode);
    props.onSelect(picked.mode === 'countup' ? 0 : picked.minutes * 60);
  };
  const chooseMode = (mode: FocusMode, { duration }: TimerConfig) =>
    setPicked({ mode, minutes: mode === 'countup' ? picked.minutes : toMinutes(duration) });

  const buttons = (
    <DialogButtons>
      <PillButton kind="secondary" text={t('common.cancel')} onPress={onCancel} />
      <PillButton text={t('common.confirm')} onPress={confirm} />
    </DialogButtons>
  );
  return (
    <DialogFrame
      visible={visible}
      label={t('focus.select_duration')}
      onRequestClose={onCancel}
      cardStyle={isLow && styles.wide}
      leastHeight={isLow ? window.height - 40 : undefined}
      footer={isLow ? null : buttons}
    >
      <View style={isLow && styles.row}>
        <View style={isLow && styles.beside}>
          {props.timerConfigs ? (
            <ModeTabs configs={props.timerConfigs} selected={picked.mode} onSelect={chooseMode} />
          ) : null}
          <TimeRange {...picked} />
          {isLow ? buttons : null}
        </View>
        <View style={isLow && { width: Math.min(FACE_SIZE, window.height - AROUND_FACE) }}>
          <DurationFace {...picked} onChange={(minutes) => setPicked({ ...picked, minutes })} />
        </View>
      </View>
    </DialogFrame>
  );
}

/** What the card and its surroundings take of a low window's height. */
const AROUND_FACE = 128;

const toMinutes = (seconds: number) => Math.min(60, Math.max(1, Math.round(seconds / 60)));

interface ModeTabsProps {
  configs: NonNullable<DurationPickerModalProps['timerConfigs']>;
  selected: FocusMode;
  onSelect: (mode: FocusMode, config: TimerConfig) => void;
}

function ModeTabs({ configs, selected, onSelect }: ModeTabsProps) {
  const palette = getDialogTheme(useThemeContext().currentTheme === 'dark');
  return (
    <View role="radiogroup" style={styles.tabs}>
      {(Object.entries(configs) as [FocusMode, TimerConfig][]).map(([mode, config]) => {
        const isSelected = mode === selected;
        const colors = isSelected
          ? { backgroundColor: palette.primaryBg, borderColor: palette.primaryBg }
          : { borderColor: palette.secondaryBorder };
        return (
          <Pressable
            key={mode}
            role="radio"
            aria-checked={isSelected}
            onPress={() => onSelect(mode, config)}
            style={[styles.tab, colors]}
          >
            <Text
              numberOfLines={1}
              style={[styles.tabText, { color: isSelected ? palette.primaryText : palette.secondaryText }]}
            >
              {config.label}
            </Text>
          </Pressable>
        );
      })}
    </View>
  );
}

/** From when to when it would run. */
function TimeRange({ mode, minutes }: { mode: FocusMode; minutes: number }) {
  const { colors } = useThemeContext();
  const now = clock.now();
  const end = mode === 'countup' ? '∞' : formatTime(new Date(now + minutes * 60_000));
  return (
    <Text style={[styles.range, { color: colors.text }]}>{`${formatTime(new Date(now))} – ${end}`}</Text>
  );
}

const styles = StyleSheet.create({
  wide: { maxWidth: 640 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 24 },
  beside: { flex: 1 },
  tabs: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 8, marginBottom: 14 },
  tab: {
    minHeight: 40,
    justifyContent: 'center',
    paddingHorizontal: 16,
    borderRadius: 20,
    borderWidth: 1.5,
  },
  tabText: { fontSize: 14, fontWeight: '600' },
  range: {
    fontSize: 16,
    fontWeight: '600',
    textAlign: 'center',
    fontVariant: ['tabular-nums'],
    marginBottom: 8,
  },
});
