import { StyleSheet } from 'react-native';
import { FAINT_GREY } from '@/components/ui/markdown';
import { RADIUS } from '@/components/ui/theme';

export const BUBBLE_RADIUS = 20;
/** Of the corner that has the tail. */
export const BUBBLE_TAIL_CORNER_RADIUS = 10;
/** Of a corner that touches the next bubble of the same reply. */
const JOINED_RADIUS = 8;

const bubbleBox = { borderRadius: BUBBLE_RADIUS, paddingHorizontal: 14, paddingVertical: 10 };

/** What the rows of every chat share. Widths are shares of the row. */
export const styles = StyleSheet.create({
  container: { flexDirection: 'row', alignItems: 'flex-end', marginVertical: 6, paddingHorizontal: 8 },
  userContainer: { justifyContent: 'flex-end' },
  aiContainer: { justifyContent: 'flex-start' },
  noAvatarContainer: { paddingHorizontal: 12 },
  /** Room for the badge that hangs below the bubble. */
  withReaction: { marginBottom: 16 },
  avatarContainer: { marginRight: 10, zIndex: 1, overflow: 'visible' },
  userAvatarContainer: { marginLeft: 10, zIndex: 1, overflow: 'visible' },

  bubble: { ...bubbleBox, maxWidth: '75%', flexShrink: 1 },
  userBubble: { alignSelf: 'flex-end', borderBottomRightRadius: BUBBLE_TAIL_CORNER_RADIUS },
  aiBubble: { alignSelf: 'flex-start', borderBottomLeftRadius: BUBBLE_TAIL_CORNER_RADIUS, maxWidth: '85%' },
  bubbleWithCard: { minWidth: '70%' },
  text: { fontSize: 16, lineHeight: 24, fontWeight: '400' },
  messageContent: { width: '100%', flexShrink: 1 },

  userImageBubbleColumn: { width: '75%', alignItems: 'flex-end', flexShrink: 1 },
  imageOnlyMessage: { alignSelf: 'flex-end' },
  imagesContainer: { flexDirection: 'row', flexWrap: 'wrap', gap: 6, marginBottom: 6 },
  messageImage: { borderRadius: 12, backgroundColor: FAINT_GREY },
  /** Left of the bubble, centred on its height. */
  retryButtonContainer: {
    position: 'absolute',
    left: -40,
    top: '50%',
    marginTop: -14,
    width: 32,
    height: 28,
  },

  quotedColumn: { flexGrow: 1, flexShrink: 1 },
  quotedColumnUser: { alignItems: 'flex-end' },
  quotedColumnAI: { alignItems: 'flex-start' },
  quotedBubbleRow: { flexDirection: 'row', alignSelf: 'stretch' },
  quoteBox: { borderRadius: 10, paddingHorizontal: 10, paddingVertical: 6, marginTop: 4, maxWidth: '85%' },
  quoteAuthor: { fontWeight: '600' },
  quoteText: { fontSize: 13, lineHeight: 18, opacity: 0.9 },

  processColumn: { alignItems: 'flex-start', flexShrink: 1 },
  noColumn: { display: 'contents' },
  processSlot: { paddingHorizontal: 4, marginBottom: 4, maxWidth: '100%' },

  stackedGroup: { width: '85%', minWidth: '75%' },
  stackedGroupPlan: { width: '85%', minWidth: '75%' },
  stackedGroupSecondary: { width: '100%', minWidth: '85%' },
  stackedBubble: { ...bubbleBox, marginBottom: 6 },
  stackedBubbleFirst: { borderBottomLeftRadius: JOINED_RADIUS },
  stackedBubbleMiddle: { borderTopLeftRadius: JOINED_RADIUS, borderBottomLeftRadius: JOINED_RADIUS },
  stackedBubbleLast: {
    borderTopLeftRadius: JOINED_RADIUS,
    borderBottomLeftRadius: BUBBLE_TAIL_CORNER_RADIUS,
    marginBottom: 0,
  },
  stackedBubbleOnly: { borderBottomLeftRadius: BUBBLE_TAIL_CORNER_RADIUS, marginBottom: 0 },

  cardContainer: { marginTop: 4, minHeight: 60 },
  batchCardContainer: { marginTop: 4, minHeight: 80 },

  modeBadge: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 5,
    borderRadius: RADIUS.pill,
    paddingHorizontal: 10,
    paddingVertical: 4,
    marginBottom: 8,
  },
  modeBadgeText: { fontSize: 12, fontWeight: '500' },
  companionSticker: { width: 140, height: 140 },
});
