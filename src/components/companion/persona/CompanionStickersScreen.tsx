/*
 * Shows the companion's sticker pack as a grid with one tile for each mood and lets the user have
 * the pack drawn. The record comes from useGeneration; starting a pack calls the server first and
 * then patches that record, so the banner, the emptied grid and the lower count appear without
 * another fetch. A refused start leaves the record alone and fetches it instead. Pack derives
 * everything it draws from the record and keeps no state.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { OneRecordScreen } from '@/components/shell/OneRecordScreen';
import { Spinner } from '@/components/shell/Spinner';
import { MainButton } from '@/components/ui/form';
import { Image } from '@/components/ui/image';
import { RADIUS, SPACE, TEXT_SIZE, useThemeContext } from '@/components/ui/theme';
import { useToast } from '@/components/ui/toast';
import {
  COMPANION_EMOTIONS,
  type CompanionEmotion,
  type CompanionStickerPack,
} from '@/domain/companion/companion';
import { useGeneration } from '@/hooks/companion/useGeneration';
import { useOneAtATime } from '@/hooks/shell/useOneAtATime';
import { generateErrorMessage } from '@/services/companion/companionErrors';
import { generateStickerPack, getStickerPack } from '@/services/companion/companionService';

/** The companion's twelve moods, which the assistant sends in the chat once they are drawn. */
export function CompanionStickersScreen() {
  const { t } = useLocalization();
  const toast = useToast();
  const { record: pack, load, change } = useGeneration(getStickerPack);
  // isStarting covers only the request that starts a pack and makes the button busy. The drawing
  // that follows is told by the pack's status, which disables the button.
  const [isStarting, begin] = useOneAtATime();

  const generate = () =>
    begin(async () => {
      try {
        // Awaited before the record is touched, so a refusal goes straight to the catch and the
        // stickers shown so far stay in place.
        await generateStickerPack();
        // Mirrors what a started pack means: no stickers yet and one generation fewer. A count of
        // 3 becomes 2, while 0 stays 0 instead of turning to -1. Emptying the stickers sets the
        // banner's progress back to 0 and brings back the placeholders.
        change((last) => ({
          ...last,
          status: 'generating',
          stickers: [],
          generationsRemaining: Math.max(0, last.generationsRemaining - 1),
        }));
        toast.showSuccess(t('companion.stickers.started_title'), t('companion.stickers.started_desc'));
      } catch (error) {
        // The message depends on the error, which generateErrorMessage turns into a translation
        // key.
        toast.showError(t('companion.error_title'), t(generateErrorMessage(error)));
        // Another device may have begun one, or used up the month's last one.
        void load.fetch();
      }
    });

  return (
    <OneRecordScreen load={load} onRefresh={load.refresh}>
      {() => pack && <Pack pack={pack} isStarting={isStarting} onGenerate={() => void generate()} />}
    </OneRecordScreen>
  );
}

interface PackProps {
  pack: CompanionStickerPack;
  isStarting: boolean;
  onGenerate: () => void;
}

function Pack({ pack, isStarting, onGenerate }: PackProps) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  // The defaults step in when a field is undefined: no stickers, and the full number of moods as
  // the total that the banner counts towards.
  const { stickers = [], totalEmotions: total = COMPANION_EMOTIONS.length } = pack;
  // Looks up a picture by mood, so the order of the stickers in the record doesn't matter. If a
  // mood came twice, the later address would win; a mood without an entry gives undefined, and its
  // tile shows the placeholder.
  const urls = new Map(stickers.map(({ emotion, url }) => [emotion, url]));
  const quiet = { color: colors.textSecondary };
  const isGenerating = pack.status === 'generating';
  // Stickers can arrive while a pack is still being drawn, and those don't make it a renewal. With
  // 5 of 12 done and status 'generating' the button keeps its first-time wording; once the status
  // changes, it offers to regenerate.
  const isRenewal = stickers.length > 0 && !isGenerating;
  // The grid runs through the fixed list of moods and not through the stickers, so every tile
  // keeps its place while pictures come in one by one.
  return (
    <>
      <Text style={[styles.text, quiet]}>{t('companion.stickers.intro')}</Text>
      {isGenerating ? (
        <View role="status" style={[styles.banner, { backgroundColor: colors.card.background }]}>
          <Spinner size="small" color={colors.tint} />
          <View style={styles.bannerTexts}>
            <Text style={[styles.bannerTitle, { color: colors.text }]}>
              {t('companion.stickers.generating', { done: stickers.length, total })}
            </Text>
            <Text style={[styles.small, quiet]}>{t('companion.stickers.generating_hint')}</Text>
          </View>
        </View>
      ) : null}
      {pack.status === 'failed' ? (
        <Text style={[styles.text, { color: colors.text }]}>{t('companion.stickers.failed_hint')}</Text>
      ) : null}
      <View style={styles.grid}>
        {COMPANION_EMOTIONS.map((emotion) => (
          <Sticker key={emotion} emotion={emotion} url={urls.get(emotion)} />
        ))}
      </View>
      <MainButton
        text={t(`companion.stickers.${isRenewal ? 'regenerate_button' : 'generate_button'}`)}
        color={colors.tint}
        busy={isStarting}
        disabled={isGenerating}
        onPress={onGenerate}
      />
      {isGenerating ? null : (
        <Text style={[styles.small, styles.remaining, quiet]}>
          {t('companion.remaining', { count: pack.generationsRemaining })}
        </Text>
      )}
    </>
  );
}

function Sticker({ emotion, url }: { emotion: CompanionEmotion; url?: string }) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  // This name stands below the tile as text, which is why the picture has an empty alt and the
  // emoji is hidden: a screen reader would otherwise announce something besides the name.
  const name = t(`companion.stickers.emotions.${emotion}`);
  return (
    <View style={styles.cell}>
      <View style={[styles.tile, { backgroundColor: colors.card.background }]}>
        {url ? (
          <Image
            source={url}
            recyclingKey={url}
            alt=""
            contentFit="contain"
            cachePolicy="memory-disk"
            transition={150}
            style={styles.picture}
          />
        ) : (
          <Text aria-hidden style={styles.emoji}>
            {PLACEHOLDERS[emotion]}
          </Text>
        )}
      </View>
      <Text numberOfLines={1} style={[styles.small, styles.name, { color: colors.textSecondary }]}>
        {name}
      </Text>
    </View>
  );
}

/** Where a sticker is still to come. */
const PLACEHOLDERS: Record<CompanionEmotion, string> = {
  celebrate: '🎉',
  cheer: '💪',
  tired: '😮‍💨',
  focused: '🎯',
  sleeping: '😴',
  hug: '🤗',
  thumbsup: '👍',
  surprised: '😲',
  aggrieved: '🥺',
  angry: '😤',
  eating: '🍚',
  exercising: '🏃',
};

/**
 * Three cells of 33.33% fit in a row, so twelve moods make four rows. The grid's negative margin
 * takes back the outer cells' side padding, which lines the outer tiles up with the text above.
 */
const styles = StyleSheet.create({
  text: { fontSize: TEXT_SIZE.body, lineHeight: 22 },
  small: { fontSize: TEXT_SIZE.small, lineHeight: 18 },
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACE.m,
    padding: SPACE.l,
    borderRadius: RADIUS.card,
  },
  bannerTexts: { flex: 1, gap: 2 },
  bannerTitle: { fontSize: TEXT_SIZE.body, fontWeight: '600' },
  grid: { flexDirection: 'row', flexWrap: 'wrap', marginHorizontal: -SPACE.xs, rowGap: SPACE.m },
  cell: { width: '33.33%', paddingHorizontal: SPACE.xs },
  tile: {
    aspectRatio: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: RADIUS.card,
    overflow: 'hidden',
  },
  picture: { width: '86%', height: '86%' },
  emoji: { fontSize: 34, opacity: 0.45 },
  name: { marginTop: 6, textAlign: 'center' },
  remaining: { textAlign: 'center' },
});
