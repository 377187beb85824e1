/** The pictures drawn for the journal, three of each subject. Texts choose among them by their place. */
export const JOURNAL_COVERS = ['work', 'learning', 'wellness', 'life', 'idea', 'chat'].flatMap((subject) =>
  [1, 2, 3].map((number) => `${subject}-${number}`),
);
