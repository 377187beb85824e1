// The cards are imported from their files: the start does without them.
export { GlassButton } from './GlassButton';
export { TEAL_TIP_PALETTE, WHATS_NEXT_BUTTON, WHATS_NEXT_PAGE_BG } from './palette';
