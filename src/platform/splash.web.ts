/** The picture of the page itself that stands until the first screen is there. */
export const splash = {
  keep: (): void => undefined,
  /** The screens' own code may still be on its way: the picture stays until there is something to read. */
  hide: (): void => {
    const root = document.getElementById('root');
    const look = () => {
      if (!root?.textContent) return;
      observer.disconnect();
      document.getElementById('splash')?.remove();
    };
    const observer = new MutationObserver(look);
    if (root) observer.observe(root, { childList: true, subtree: true, characterData: true });
    look();
  },
};
