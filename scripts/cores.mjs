import { availableParallelism } from 'node:os';

const all = availableParallelism();
let free = all;
const waiting = [];

/** What one job gets that keeps several cores busy. */
export const HALF = Math.max(1, Math.floor(all / 2));

/** Runs something once that many of the machine's cores are free for it; of those that wait the lowest rank is first. */
export async function onCores(count, rank, work) {
  const taken = Math.min(count, all);
  await new Promise((begin) => {
    waiting.push({ taken, rank, begin });
    waiting.sort((a, b) => a.rank - b.rank);
    handOut();
  });
  try {
    return await work();
  } finally {
    free += taken;
    handOut();
  }
}

function handOut() {
  while (waiting.length > 0 && waiting[0].taken <= free) {
    const { taken, begin } = waiting.shift();
    free -= taken;
    begin();
  }
}
