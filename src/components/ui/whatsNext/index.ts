export { GlassButton, type GlassButtonProps } from './GlassButton';
export { TEAL_TIP_PALETTE, WHATS_NEXT_BUTTON, WHATS_NEXT_PAGE_BG } from './palette';
export { TealTipCard, type TealTipCardProps } from './TealTipCard';
export { WhatsNextLoading } from './WhatsNextLoading';
export { whatsNextStyles } from './whatsNextStyles';
