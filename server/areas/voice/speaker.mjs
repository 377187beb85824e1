import createEspeak from 'espeak-ng';

// A process of its own: it gets one text after the other, and answers with a sound file.
process.on('message', async ({ id, text, options }) => {
  const answer = (sound) => process.send?.({ id, sound });
  try {
    const speech = await createEspeak({
      arguments: [...options, '-w', 'said.wav', '-f', 'text'],
      preRun: [(module) => module.FS.writeFile('text', text)],
      print() {},
      printErr() {},
    });
    answer(speech.FS.readFile('said.wav'));
  } catch {
    answer(null);
  }
});
process.on('disconnect', () => process.exit());
