import { websocketService } from '@/services/socket/websocketService';
import {
  beginVoiceTurn,
  discardVoiceTurn,
  flushVoiceTurn,
  markVoiceTurn,
  markVoiceTurnTranscript,
} from './voiceTurnTiming';

test('a spoken turn is reported once its reply is heard, or as far as it came', () => {
  jest.useFakeTimers({ now: 1000 });
  const report = jest.spyOn(websocketService, 'reportVoiceTurnTiming').mockReturnValue();
  const after = (ms: number) => jest.setSystemTime(Date.now() + ms);
  beginVoiceTurn('first', 900);
  markVoiceTurn('firstChunk');
  after(10);
  markVoiceTurnTranscript(5);
  after(20);
  markVoiceTurn('firstChunk');
  after(30);
  markVoiceTurn('firstSentence');
  after(40);
  markVoiceTurn('firstSentence');
  markVoiceTurn('playing');
  markVoiceTurn('playing');
  beginVoiceTurn('second', Date.now() + 500);
  beginVoiceTurn('third', 0);
  discardVoiceTurn();
  flushVoiceTurn();
  const shared = { platform: 'android', voice: 'en_female_dacey_uranus_bigtts' };
  expect(report.mock.calls).toEqual([
    [
      {
        ...shared,
        voiceSessionId: 'first',
        completed: true,
        transcriptChars: 5,
        endpointMs: 100,
        asrMs: 10,
        firstChunkMs: 20,
        firstSentenceMs: 30,
        totalMs: 200,
      },
    ],
    [{ ...shared, voiceSessionId: 'second', completed: false, endpointMs: 0 }],
  ]);
});
