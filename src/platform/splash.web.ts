import { unstable_forceFrameRate as drawFramesEachSecond } from 'scheduler';

/** The picture of the page itself that stands until the first screen is there. */
export const splash = {
  /** Under it there is nothing to touch, so React draws in one go and doesn't pause for the page every few milliseconds. */
  keep: (): void => drawFramesEachSecond(1),
  /** The screens' own code may still be on its way: the picture stays until there is something to read. */
  hide: (): void => {
    drawFramesEachSecond(0);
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
