/*
 * Shows the guide to the app: a card with general points and a link to the full guide on the web,
 * then the groups of tips from GUIDE_GROUPS. This component holds which group is open, while
 * GuideGroup only draws what it is told. All words come from translations found by number or
 * topic, so a change to the lists here needs matching texts there.
 */
import { useState } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { DoodleIcon } from '@/components/ui/doodles';
import { Glyph } from '@/components/ui/glyphs';
import { useScrollEnd } from '@/components/ui/screen';
import {
  RADIUS,
  SCREEN_EDGE,
  SPACE,
  TEXT_SIZE,
  TOUCH_HEIGHT,
  useInk,
  useThemeContext,
} from '@/components/ui/theme';
import { guideAddress } from '@/domain/messages/newsTexts';
import { dynamicKey, type Translate } from '@/i18n';
import { config } from '@/platform/config';
import { openLink } from '@/platform/openLink';
import { GuideGroup, Tip } from './GuideGroup';
import { GUIDE_GROUPS, type GuideTopic } from './guideGroups';

/**
 * The numbers in the text names, from guide_point_0 to guide_point_4. They serve as React keys
 * too, which works because the order is fixed. The tagline below the points belongs to number 4,
 * so that one has to stay last.
 */
const POINTS = [0, 1, 2, 3, 4];

/** How the app is used, in short tips. One group is open at a time. */
export function UsageGuideList({ t }: { t: Translate }) {
  // Needed for the address of the web guide only; the words come through the t that is passed in.
  const { locale } = useLocalization();
  const { colors, currentTheme } = useThemeContext();
  const ink = useInk();
  const scrollEnd = useScrollEnd();
  // Null means that all are closed. One topic instead of a flag for each group makes two open
  // groups impossible: with 'task_form' open, a press on 'habit_form' replaces it, and a second
  // press there sets null.
  const [open, setOpen] = useState<GuideTopic | null>(null);
  // A plain scroll view draws every group, which is cheap here: the closed ones consist of a
  // heading alone.
  return (
    <ScrollView contentContainerStyle={[styles.column, { paddingBottom: scrollEnd }]}>
      <View style={[styles.card, { backgroundColor: colors.card.background }]}>
        <View style={styles.heading}>
          <DoodleIcon name="bulb" size={40} dark={currentTheme === 'dark'} />
          <View style={styles.titles}>
            <Text role="heading" style={[styles.title, { color: colors.text }]}>
              {t('tips.guide_title')}
            </Text>
            <Text style={[styles.text, { color: colors.textSecondary }]}>{t('tips.guide_subtitle')}</Text>
          </View>
        </View>
        {POINTS.map((point) => (
          <Tip key={point} text={t(dynamicKey('tips', `guide_point_${point}`))} />
        ))}
        <Text style={[styles.text, styles.tagline, { color: colors.textSecondary }]}>
          {t('tips.guide_point_4_tagline')}
        </Text>
        <Pressable
          role="link"
          onPress={() => void openLink(guideAddress(config.websiteUrl, locale))}
          style={({ pressed }) => [styles.link, pressed && { opacity: 0.6 }]}
        >
          <Text style={[styles.linkText, { color: ink(colors.tint) }]}>{t('tips.view_official_guide')}</Text>
          <Glyph name="external-link" size={14} color={colors.tint} />
        </Pressable>
      </View>
      {GUIDE_GROUPS.map((group) => (
        <GuideGroup
          key={group.topic}
          group={group}
          isOpen={open === group.topic}
          onPress={() => setOpen(open === group.topic ? null : group.topic)}
        />
      ))}
    </ScrollView>
  );
}

/**
 * The gap of the column separates the cards, so GuideGroup needs no outer margin. The bottom
 * padding set in the component wins over the general padding given here.
 */
const styles = StyleSheet.create({
  column: { padding: SCREEN_EDGE, gap: SPACE.m },
  card: { padding: SPACE.l, gap: SPACE.s, borderRadius: RADIUS.card },
  heading: { flexDirection: 'row', alignItems: 'center', gap: SPACE.m, marginBottom: SPACE.xs },
  titles: { flex: 1, gap: 2 },
  title: { fontSize: TEXT_SIZE.field, fontWeight: '700' },
  text: { fontSize: TEXT_SIZE.small, lineHeight: 19 },
  tagline: { fontStyle: 'italic', textAlign: 'center', marginTop: SPACE.xs },
  link: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACE.s,
    minHeight: TOUCH_HEIGHT,
  },
  linkText: { fontSize: TEXT_SIZE.body, fontWeight: '600' },
});
