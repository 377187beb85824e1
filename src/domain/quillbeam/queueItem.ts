/** One prompt for the bot on the user's computer, as the service keeps it. */
export interface QuillbeamQueueItem {
  id: string | number;
  conversationId: string | null;
  prompt: string;
  /** "completed" and "failed" are its ends; anything else means that the bot is still at it. */
  status: string;
  /** What it has done so far, in the lines that `domain/chat/quillbeamTags` reads. */
  progressSteps?: string[];
  response?: string | null;
  errorMessage?: string | null;
  createdAt: string;
  updatedAt?: string | null;
  completedAt?: string | null;
}

export interface QuillbeamHistoryPage {
  /** Newest first. */
  items: QuillbeamQueueItem[];
  pagination: { hasMore: boolean; nextCursor: string | null };
}

export interface QuillbeamHealth {
  online: boolean;
  directories?: string[];
  currentDir: string | null;
}

export const isEnded = ({ status }: Pick<QuillbeamQueueItem, 'status'>): boolean =>
  status === 'completed' || status === 'failed';
