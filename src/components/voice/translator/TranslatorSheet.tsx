import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { TitledSheet } from '@/components/ui/dialogs/TitledSheet';
import { Glyph } from '@/components/ui/glyphs';
import { pickedByPress } from '@/components/ui/keyboard';
import { SettingsOption } from '@/components/ui/settings';
import { SPACE, TEXT_SIZE, useThemeContext } from '@/components/ui/theme';
import { formatMediumDateTime } from '@/domain/time/dateTexts';
import {
  AUTO_PLAY_MODES,
  type AutoPlayMode,
  sessionTitle,
  TRANSLATOR_LANGUAGES,
  type TranslatorSide,
} from '@/domain/voice/translation';
import { useTranslatorStore } from '@/store/voice/translator';
import { removeTranslation } from '@/sync/voice/translatorSessions';
import { autoPlayText } from './autoPlayText';

export type SheetName = TranslatorSide | 'autoPlay' | 'history';

interface Props {
  /** Which one is open. */
  sheet: SheetName | null;
  /** Tells a running call. */
  onAutoPlay: (mode: AutoPlayMode) => void;
  onClose: () => void;
}

/** The choices of the translator; each closes its sheet. */
export function TranslatorSheet({ sheet, onAutoPlay, onClose }: Props) {
  const { t } = useLocalization();
  const titles = {
    me: t('translator.i_speak'),
    them: t('translator.they_speak'),
    autoPlay: t('translator.auto_play'),
    history: t('translator.history'),
  };
  // It keeps its content while it slides away.
  const [shown, setShown] = useState(sheet ?? 'me');
  if (sheet && sheet !== shown) setShown(sheet);
  return (
    <TitledSheet visible={sheet !== null} title={titles[shown]} share={0.5} onClose={onClose}>
      {shown === 'history' ? (
        <History onClose={onClose} />
      ) : (
        <View role="radiogroup" {...pickedByPress} aria-label={titles[shown]}>
          {shown === 'autoPlay' ? (
            <AutoPlayChoice onAutoPlay={onAutoPlay} onClose={onClose} />
          ) : (
            <LanguageChoice side={shown} onClose={onClose} />
          )}
        </View>
      )}
    </TitledSheet>
  );
}

function LanguageChoice({ side, onClose }: { side: TranslatorSide; onClose: () => void }) {
  const languages = useTranslatorStore((store) => store.languages);
  const setLanguages = useTranslatorStore((store) => store.setLanguages);
  return TRANSLATOR_LANGUAGES.map(({ code, label }) => (
    <SettingsOption
      key={code}
      label={label}
      isPicked={code === languages[side]}
      onPress={() => {
        setLanguages({ ...languages, [side]: code });
        onClose();
      }}
    />
  ));
}

function AutoPlayChoice({ onAutoPlay, onClose }: Pick<Props, 'onAutoPlay' | 'onClose'>) {
  const { t } = useLocalization();
  const languages = useTranslatorStore((store) => store.languages);
  const autoPlay = useTranslatorStore((store) => store.autoPlay);
  const setAutoPlay = useTranslatorStore((store) => store.setAutoPlay);
  return AUTO_PLAY_MODES.map((mode) => (
    <SettingsOption
      key={mode}
      label={autoPlayText(mode, languages, t)}
      isPicked={mode === autoPlay}
      onPress={() => {
        setAutoPlay(mode);
        onAutoPlay(mode);
        onClose();
      }}
    />
  ));
}

function History({ onClose }: { onClose: () => void }) {
  const { t, locale } = useLocalization();
  const { colors } = useThemeContext();
  const sessions = useTranslatorStore((store) => store.sessions);
  const currentId = useTranslatorStore((store) => store.currentId);
  const switchTo = useTranslatorStore((store) => store.switchTo);
  if (sessions.length === 0)
    return <Text style={[styles.none, { color: colors.textSecondary }]}>{t('translator.no_history')}</Text>;
  return sessions.map((session) => {
    const title = sessionTitle(session) || t('translator.untitled');
    return (
      <View key={session.id} style={styles.session}>
        <View style={styles.option}>
          <SettingsOption
            label={title}
            description={formatMediumDateTime(new Date(session.updatedAt), locale)}
            isPicked={session.id === currentId}
            last
            onPress={() => {
              switchTo(session.id);
              onClose();
            }}
          />
        </View>
        {/* There is always one, so an empty one alone would come back. */}
        {sessions.length > 1 || session.turns.length > 0 ? (
          <Pressable
            role="button"
            aria-label={`${t('common.delete')}: ${title}`}
            onPress={() => removeTranslation(session.id)}
            style={({ pressed }) => [styles.remove, pressed && styles.pressed]}
          >
            <Glyph family="rounded" name="trash-outline" size={20} color={colors.textSecondary} />
          </Pressable>
        ) : null}
      </View>
    );
  });
}

const styles = StyleSheet.create({
  session: { flexDirection: 'row', alignItems: 'center' },
  option: { flex: 1 },
  remove: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.6 },
  none: { padding: SPACE.l, fontSize: TEXT_SIZE.body, textAlign: 'center' },
});
