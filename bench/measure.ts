/** Milliseconds of our way and of the plainest way to do the same. */
export interface Times {
  ours: number;
  plain: number;
}

export interface Comparison extends Times {
  name: string;
  against: string;
  /** The highest ratio that we are content with. */
  aim: number;
}

/** What each file of `cases` exports as its default. It may add lines of its own. */
export type Case = () => Promise<(Comparison | string)[]>;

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
  const ours: number[] = [];
  const plain: number[] = [];
  for (let round = -Math.ceil(rounds / 4); round < rounds; round++) {
    ours.push(await timeOf(sides.ours));
    plain.push(await timeOf(sides.plain));
  }
  return { ours: median(ours.slice(-rounds)), plain: median(plain.slice(-rounds)) };
}
