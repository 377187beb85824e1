import '@mathjax/mathjax-newcm-font/js/svg/dynamic/calligraphic.js';
import '@mathjax/mathjax-newcm-font/js/svg/dynamic/double-struck.js';
import '@mathjax/mathjax-newcm-font/js/svg/dynamic/script.js';
import '@mathjax/src/js/input/tex/ams/AmsConfiguration.js';
import '@mathjax/src/js/input/tex/base/BaseConfiguration.js';
import '@mathjax/src/js/input/tex/boldsymbol/BoldsymbolConfiguration.js';
import { liteAdaptor } from '@mathjax/src/js/adaptors/liteAdaptor.js';
import { RegisterHTMLHandler } from '@mathjax/src/js/handlers/html.js';
import { TeX } from '@mathjax/src/js/input/tex.js';
import { mathjax } from '@mathjax/src/js/mathjax.js';
import { SVG } from '@mathjax/src/js/output/svg.js';
import type { SvgNode } from './formulaShape';

/** Turns a formula in TeX into the elements of its drawing; fails where TeX would. */
export type FormulaEngine = (source: string, isBlock: boolean) => SvgNode[];

export function createFormulaEngine(): FormulaEngine {
  // Rare signs are in files of their own. Those that are imported above are there at once, the others never.
  mathjax.asyncIsSynchronous = true;
  mathjax.asyncLoad = () => undefined;
  // Signs that its font lacks are mostly letters with accents.
  RegisterHTMLHandler(liteAdaptor({ unknownCharWidth: 0.5 }));
  const InputJax = new TeX({
    packages: ['base', 'ams', 'boldsymbol'],
    formatError: (_tex: unknown, error: Error) => {
      throw error;
    },
  });
  const page = mathjax.document('', { InputJax, OutputJax: new SVG({ fontCache: 'none' }) });
  return (source, isBlock) => page.convert(source, { display: isBlock }).children;
}
