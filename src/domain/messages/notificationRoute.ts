/** What the service attaches to a notification; any part may be missing or of another kind. */
export interface PushNotificationData {
  /** "chat_message", "EMAIL_VERIFIED", "focus_completed" or "quillbeam_response"; others mean nothing by themselves. */
  type?: unknown;
  chatMessage?: PushedChatMessage;
  conversationId?: unknown;
  /** The assistant's reply, which nobody needs to be told who sees it come. */
  chatReply?: unknown;
  suppressAlert?: unknown;
  isQueryOnly?: unknown;
  emailVerified?: unknown;
  taskId?: unknown;
  navigateTo?: unknown;
}

export interface PushedChatMessage {
  id?: unknown;
  parts?: { text?: string }[];
  content?: unknown;
  role?: unknown;
  timestamp?: string | number;
  metadata?: Record<string, unknown> | null;
  clientMessageId?: unknown;
  conversationId?: unknown;
}

/** Where a tap on a notification leads; the first rule that fits counts. */
export function notificationRoute({ type, taskId, navigateTo }: PushNotificationData): string {
  const task = taskId ? `/task/${encodeURIComponent(String(taskId))}` : null;
  if (type === 'EMAIL_VERIFIED') return '/(app)/(profile)/profile';
  if (type === 'focus_completed') return task ?? '/(app)/(focus)/focus';
  if (type === 'quillbeam_response') return '/quillbeam';
  if (navigateTo === 'fridge') return '/fridge';
  if (type === 'chat_message') return CHAT;
  return task ?? CHAT;
}

const CHAT = '/(app)/(chat)/chat';
