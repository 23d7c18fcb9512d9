// `npm run bench` runs every file of `cases`; `npm run bench -- start` those whose name holds "start".
import { readdirSync } from 'node:fs';
import type { Case, Comparison, Count } from './measure';

// Before any case is loaded, so that the libraries leave out their checks, as in a release build.
process.env.NODE_ENV = 'production';

// Each build and each server is removed by an exit listener of its own.
process.setMaxListeners(0);

const ms = (time: number) => `${time.toFixed(time < 10 ? 2 : 0)} ms`;

const verdict = (value: number, aim: number) => `(aim ${aim}${value > aim ? ', MISSED' : ''})`;

const describeCount = ({ name, count, aim }: Count) =>
  `${Math.round(count).toString().padStart(6)}    ${name} ${verdict(count, aim)}`;

function describe({ name, against, ours, plain, aim }: Comparison) {
  const ratio = ours / plain;
  const times = `${ms(ours)}, against ${against}: ${ms(plain)}`;
  return `${ratio.toFixed(2).padStart(6)} x  ${name}: ${times} ${verdict(ratio, aim)}`;
}

async function run(filter = '') {
  for (const file of readdirSync(`${__dirname}/cases`).filter(name => name.includes(filter))) {
    const measure: Case = require(`./cases/${file}`).default;
    for (const line of await measure())
      if (typeof line === 'string') console.log(`          ${line}`);
      else console.log('count' in line ? describeCount(line) : describe(line));
  }
}

void run(process.argv[2]);
