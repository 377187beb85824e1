import { Component } from 'react';
import type { ChatMessageMetadata } from '@/domain/chat/chatMetadata';
import { logClientError } from '@/services/clientErrorLog';
import type { BubbleParts } from './bubbleParts';
import { ChatMessageBubble } from './ChatMessageBubble';

/** What a message says can be read whatever came with it: where that can't be drawn, the words stand there alone. */
export class ReadableBubble extends Component<BubbleParts, { broken?: ChatMessageMetadata }> {
  override state: { broken?: ChatMessageMetadata } = {};

  override componentDidCatch(error: unknown) {
    const { metadata } = this.props.message;
    // Then it is something else.
    if (this.state.broken === metadata) throw error;
    this.setState({ broken: metadata });
    logClientError('screen', error, { screen: 'chat message' });
  }

  render() {
    const { message } = this.props;
    const isBroken = !!message.metadata && message.metadata === this.state.broken;
    return (
      <ChatMessageBubble {...this.props} message={isBroken ? { ...message, metadata: undefined } : message} />
    );
  }
}
