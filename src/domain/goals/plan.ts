import type { SimpleRecord } from '@/domain/records/recordWrites';

/** What the assistant has worked out with the user in a chat; how far it is says its tasks. */
export interface Plan extends SimpleRecord {
  title: string;
  /** DRAFT, ACTIVE, COMPLETED or ARCHIVED. */
  status: string;
  /** In percent. */
  progress: number;
  /** Markdown. */
  content: string;
  tasks: { id: number; title: string; status: string }[];
  /** The chat in which it was made. */
  conversationId: string | number | null;
}
