/** What the user can paste elsewhere. */
export const clipboard = () => {
  let text = '';
  return {
    ExpoClipboard: {
      getStringAsync: async () => text,
      async setStringAsync(copied: string) {
        text = copied;
        return true;
      },
    },
  };
};
