/**
 * Lets the arrow keys move the focus among the controls inside a view, as menus, tabs and calendars do;
 * with `columns`, up and down go a row further.
 */
export function arrowKeys(columns = 1): object {
  return {
    onKeyDown: (event: { key: string; currentTarget: HTMLElement; preventDefault: () => void }) => {
      const step = { ArrowLeft: -1, ArrowRight: 1, ArrowUp: -columns, ArrowDown: columns }[event.key];
      if (!step) return;
      const controls = [...event.currentTarget.querySelectorAll<HTMLElement>(CONTROL)];
      const target = controls[controls.indexOf(document.activeElement as HTMLElement) + step];
      if (!target) return;
      event.preventDefault();
      target.focus();
    },
  };
}

const CONTROL = '[tabindex]:not([aria-disabled="true"])';
