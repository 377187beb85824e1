import { StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Chip } from '@/components/ui/form';
import { Slider } from '@/components/ui/slider';
import { SPACE, TEXT_SIZE, useThemeContext } from '@/components/ui/theme';
import { AMBIENT_TRACKS } from '@/domain/focus/ambientTracks';
import { useFocusBackgroundAudioSettings, useSetFocusBackgroundAudioSettings } from '@/store/shell/settings';

/** Which sound goes along with a session, and how loud it is. A session that runs follows at once. */
export function AmbientChoice() {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const { track, volume } = useFocusBackgroundAudioSettings();
  const setAudio = useSetFocusBackgroundAudioSettings();
  const scale = [
    t('focus.settings.background_audio_volume_low'),
    t('focus.settings.background_audio_volume_medium'),
    t('focus.settings.background_audio_volume_high'),
  ];
  const heading = [styles.heading, { color: colors.text }];
  return (
    <View style={[styles.choice, { borderBottomColor: colors.divider }]}>
      <Text style={heading}>{t('focus.settings.background_audio_track')}</Text>
      <View role="radiogroup" aria-label={t('focus.settings.background_audio_track')} style={styles.tracks}>
        {AMBIENT_TRACKS.map(({ key, label }) => (
          <Chip
            key={key}
            look="ink"
            text={t(label)}
            selected={key === track}
            onPress={() => setAudio({ track: key })}
          />
        ))}
      </View>
      <Text style={heading}>{t('focus.settings.background_audio_volume')}</Text>
      <View>
        <Slider
          label={t('focus.settings.background_audio_volume')}
          valueText={`${Math.round(volume * 100)}%`}
          value={volume}
          min={0}
          max={1}
          step={0.05}
          onChange={(chosen) => setAudio({ volume: chosen })}
        />
        <View style={styles.scale}>
          {scale.map((text) => (
            <Text key={text} style={[styles.mark, { color: colors.textSecondary }]}>
              {text}
            </Text>
          ))}
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  choice: {
    gap: SPACE.m,
    paddingVertical: SPACE.l,
    paddingRight: SPACE.l,
    marginLeft: 52,
    borderBottomWidth: StyleSheet.hairlineWidth,
  },
  tracks: { flexDirection: 'row', flexWrap: 'wrap', gap: SPACE.s },
  heading: { fontSize: TEXT_SIZE.body },
  scale: { flexDirection: 'row', justifyContent: 'space-between' },
  mark: { fontSize: TEXT_SIZE.tiny },
});
