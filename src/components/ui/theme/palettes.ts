export type ThemeName = 'light' | 'dark';

/** The first colour, then the last. */
type GradientStops = readonly [string, string];

/** One theme's colours, by what they are for. */
export interface ThemeColors {
  text: string;
  textSecondary: string;
  background: string;
  tint: string;
  primary: string;
  icon: string;
  tabIconDefault: string;
  tabIconSelected: string;
  border: string;
  /** Between the rows of a card. */
  divider: string;
  card: {
    background: string;
    border: string;
  };
  button: {
    primary: string;
    secondary: string;
    ink: string;
    text: string;
    disabled: string;
    pressed: string;
    icon: string;
    searchBarIcon: string;
  };
  status: {
    success: string;
    info: string;
    warning: string;
    error: string;
    completed: string;
    inProgress: string;
    pending: string;
  };
  input: {
    background: string;
    text: string;
    border: string;
    placeholder: string;
  };
  inputBorder: string;
  chatBubble: {
    user: string;
    userSecondary: string;
    ai: string;
  };
  chatText: {
    user: string;
    ai: string;
  };
  subtask: {
    completedBackground: string;
    completedBorder: string;
  };
  accent: {
    blue: string;
    mint: string;
    purple: string;
    purpleDark: string;
    green: string;
    orange: string;
  };
  gradient: {
    primary: GradientStops;
    success: GradientStops;
    focus: GradientStops;
  };
  focus: {
    progress: string;
    success: string;
    background: string;
  };
}

const light: ThemeColors = {
  text: '#111827',
  textSecondary: '#6B7280',
  background: '#F9FAFB',
  tint: '#EA702A',
  primary: '#EA702A',
  icon: '#000000',
  tabIconDefault: '#9CA3AF',
  tabIconSelected: '#48484A',
  border: '#F3F4F6',
  divider: '#11182714',
  card: {
    background: '#FFFFFF',
    border: '#F3F4F6',
  },
  button: {
    primary: '#EA702A',
    secondary: '#F3F4F6',
    ink: '#48484A',
    text: '#FFFFFF',
    disabled: '#D1D5DB',
    pressed: '#CA7842',
    icon: '#4B5563',
    searchBarIcon: '#6B7280',
  },
  status: {
    success: '#10B981',
    info: '#3B82F6',
    warning: '#F59E0B',
    error: '#EF4444',
    completed: '#10B981',
    inProgress: '#3B82F6',
    pending: '#F59E0B',
  },
  input: {
    background: '#FFFFFF',
    text: '#1F2937',
    border: '#D1D5DB',
    placeholder: '#7E8696',
  },
  inputBorder: '#D1D5DB',
  chatBubble: {
    user: '#C4967A',
    userSecondary: '#7B9DB8',
    ai: '#F3F4F6',
  },
  chatText: {
    user: '#FFFFFF',
    ai: '#1F2937',
  },
  subtask: {
    completedBackground: '#ECFDF5',
    completedBorder: '#A7F3D0',
  },
  accent: {
    blue: '#3B82F6',
    mint: '#34D399',
    purple: '#8B5CF6',
    purpleDark: '#4C1D95',
    green: '#10B981',
    orange: '#EA702A',
  },
  gradient: {
    primary: ['#EA702A', '#FF7A33'],
    success: ['#10B981', '#34D399'],
    focus: ['#3B82F6', '#60A5FA'],
  },
  focus: {
    progress: '#3B82F6',
    success: '#10B981',
    background: '#EFF6FF',
  },
};

const dark: ThemeColors = {
  text: '#F9FAFB',
  textSecondary: '#9CA3AF',
  background: '#111827',
  tint: '#EA8F53',
  primary: '#EA8F53',
  icon: '#FFFFFF',
  tabIconDefault: '#6B7280',
  tabIconSelected: '#FFFFFF',
  border: '#4B5563',
  divider: '#F9FAFB1F',
  card: {
    background: '#1F2937',
    border: '#4B5563',
  },
  button: {
    primary: '#EA8F53',
    secondary: '#374151',
    ink: '#636366',
    text: '#FFFFFF',
    disabled: '#6B7280',
    pressed: '#CA7842',
    icon: '#9CA3AF',
    searchBarIcon: '#9CA3AF',
  },
  status: {
    success: '#34D399',
    info: '#60A5FA',
    warning: '#FBBF24',
    error: '#F87171',
    completed: '#34D399',
    inProgress: '#60A5FA',
    pending: '#FBBF24',
  },
  input: {
    background: '#1F2937',
    text: '#F9FAFB',
    border: '#4B5563',
    placeholder: '#9CA3AF',
  },
  inputBorder: '#4B5563',
  chatBubble: {
    user: '#D4A587',
    userSecondary: '#8CACC8',
    ai: '#374151',
  },
  chatText: {
    user: '#FFFFFF',
    ai: '#F9FAFB',
  },
  subtask: {
    completedBackground: '#064E3B',
    completedBorder: '#059669',
  },
  accent: {
    blue: '#60A5FA',
    mint: '#6EE7B7',
    purple: '#A78BFA',
    purpleDark: '#F3E8FF',
    green: '#34D399',
    orange: '#EA8F53',
  },
  gradient: {
    primary: ['#EA8F53', '#FF7A33'],
    success: ['#34D399', '#6EE7B7'],
    focus: ['#60A5FA', '#6EE7B7'],
  },
  focus: {
    progress: '#60A5FA',
    success: '#6EE7B7',
    background: '#0F172A',
  },
};

export const THEME_PALETTES: Record<ThemeName, ThemeColors> = { light, dark };

export default THEME_PALETTES;

/** Under the white digits of a badge, in both themes: the dark one's red is too pale for them. */
export const BADGE_RED = light.status.error;

/** Page and header of the health screens in the light theme; in the dark one they use `background`. */
export const PAGE_BG_LIGHT = '#ECF2F5';

/** Behind the messages of every chat, and in the bars around them. */
export const getChatBackground = (isDark: boolean, themeBackground: string): string =>
  isDark ? themeBackground : '#F5F6F8';
