/*
 * Hands the result of the direct message hook to the conversations view, in its plain form.
 */
import { useDMList } from '@/hooks/messages/useDMList';
import { DMConversations } from '../direct/DMConversations';

export function DMListTab() {
  return <DMConversations isPlain list={useDMList()} />;
}
