export const CHAT_MODELS = [
  { id: 'gemini-3', label: 'Gemini' },
  { id: 'gemini-3-thinking', label: 'Gemini 3.1 Pro' },
  { id: 'gpt-5.6-terra', label: 'ChatGPT-5.6' },
  { id: 'gpt-6-sol', label: 'ChatGPT-6' },
] as const;

export const DEFAULT_CHAT_MODEL = CHAT_MODELS[0].id;
