/**
 * The bundler looks for `x.web.ts`, `x.ts`, `x.web.tsx` and `x.tsx`, in this order. So a twin with another ending than
 * its file is never found, or hides another one: both need the same.
 */
import { filesBelow } from './lib.mjs';

const files = filesBelow('src');
const all = new Set(files);
const lost = files.filter((file) => {
  const [, name, ending] = /^(.*)\.(?:web|android|native)(\.[jt]sx?)$/.exec(file) ?? [];
  return (
    name && !all.has(name + ending) && ['.ts', '.tsx', '.js', '.jsx'].some((other) => all.has(name + other))
  );
});
for (const file of lost) console.log(`src/${file} needs the same ending as the file whose twin it is`);
if (lost.length > 0) process.exitCode = 1;
