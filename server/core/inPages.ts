interface Row {
  id: number;
}

/** Goes through rows in the order of their ids, so many at a time that nobody has to wait for them. */
export function* inPages<Found extends Row>(
  after: (id: number, most: number) => Found[],
): Generator<Found[]> {
  for (let page = after(0, MOST); page.length > 0; page = after(page.at(-1)?.id ?? 0, MOST)) yield page;
}

const MOST = 100;
