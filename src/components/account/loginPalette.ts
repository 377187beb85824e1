/** The sign-in's own palette; nobody has chosen a theme yet, so it follows the device.
 * The service's own pages show it too. */
export const LOGIN_COLORS = {
  light: {
    background: '#F8FAFC',
    text: '#1F2937',
    textSecondary: '#6B7280',
    textTertiary: '#9CA3AF',
    card: '#FFFFFF',
    inputBorder: '#E5E7EB',
    inputBackground: '#F9FAFB',
    primary: '#F97316',
    primaryText: '#FFFFFF',
    error: '#EF4444',
  },
  dark: {
    background: '#111827',
    text: '#F9FAFB',
    textSecondary: '#9CA3AF',
    textTertiary: '#D1D5DB',
    card: '#1F2937',
    inputBorder: '#4B5563',
    inputBackground: '#1F2937',
    primary: '#F97316',
    primaryText: '#FFFFFF',
    error: '#F87171',
  },
} as const;
