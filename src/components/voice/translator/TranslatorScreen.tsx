import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useThemeContext } from '@/components/ui/theme';
import { useTranslation } from '@/hooks/voice/useTranslation';
import { currentSession, useTranslatorStore } from '@/store/voice/translator';
import { beginTranslation } from '@/sync/voice/translatorSessions';
import { Conversation } from './Conversation';
import { RecordBar } from './RecordBar';
import { TranslatorControls } from './TranslatorControls';
import { type SheetName, TranslatorSheet } from './TranslatorSheet';

/** Lets two people who speak different languages talk through one phone. */
export function TranslatorScreen() {
  const { colors } = useThemeContext();
  const { translation, ...state } = useTranslation();
  const session = useTranslatorStore(currentSession);
  const isRead = useTranslatorStore(({ hasHydrated }) => hasHydrated);
  const [sheet, setSheet] = useState<SheetName | null>(null);
  const hasSession = !!session;
  useEffect(() => {
    if (isRead && !hasSession) beginTranslation();
  }, [isRead, hasSession]);
  const turns = session?.turns ?? NONE;
  return (
    <View style={[styles.screen, { backgroundColor: colors.background }]}>
      <TranslatorControls isIdle={state.status === 'idle'} turns={turns} onOpen={setSheet} />
      <Conversation
        key={session?.id}
        turns={turns}
        live={state.live}
        playingId={state.playingId}
        onPress={translation.play}
      />
      <RecordBar
        {...state}
        onStart={translation.start}
        onStop={translation.stop}
        onClearError={translation.clearError}
      />
      <TranslatorSheet sheet={sheet} onAutoPlay={translation.setAutoPlay} onClose={() => setSheet(null)} />
    </View>
  );
}

const NONE: never[] = [];

const styles = StyleSheet.create({ screen: { flex: 1 } });
