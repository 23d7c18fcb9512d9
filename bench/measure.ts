/** Milliseconds for our implementation and for the simplest baseline. */
export interface Times {
  ours: number;
  plain: number;
}

export interface Comparison extends Times {
  name: string;
  against: string;
  /** The highest acceptable ratio. */
  aim: number;
}

export interface Count {
  name: string;
  count: number;
  /** The highest acceptable count. */
  aim: number;
}

/** What each file of `cases` exports as its default. It may add lines of its own. */
export type Case = () => Promise<(Comparison | Count | string)[]>;

export const median = (values: number[]) => [...values].sort((a, b) => a - b)[values.length >> 1]!;

async function timeOf(work: () => unknown) {
  const start = performance.now();
  await work();
  return performance.now() - start;
}

/** Runs both sides in turn, so that a busy machine slows both alike. The first rounds only warm up. */
export async function inTurn(
  sides: Record<keyof Times, () => unknown>,
  rounds = 31,
): Promise<Times> {
  const times = { ours: Array<number>(), plain: Array<number>() };
  const order: (keyof Times)[] = ['ours', 'plain'];
  // The order alternates, or one side would always pay for the other's garbage collection.
  for (let round = -Math.ceil(rounds / 4); round < rounds; round++)
    for (const side of order.reverse()) times[side].push(await timeOf(sides[side]));
  return { ours: median(times.ours.slice(-rounds)), plain: median(times.plain.slice(-rounds)) };
}
