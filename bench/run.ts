// `npm run bench` runs every file of `cases`; `npm run bench -- start` those whose name holds "start".
import { readdirSync } from 'node:fs';
import type { Case, Comparison } from './measure';

// Before any case is loaded, so that the libraries leave out their checks, as in a release build.
process.env.NODE_ENV = 'production';

// Each build and each server is removed by an exit listener of its own.
process.setMaxListeners(0);

const ms = (time: number) => `${time.toFixed(time < 10 ? 2 : 0)} ms`;

function describe({ name, against, ours, plain, aim }: Comparison) {
  const ratio = ours / plain;
  const verdict = `aim ${aim}${ratio > aim ? ', MISSED' : ''}`;
  return `${ratio.toFixed(2).padStart(6)} x  ${name}: ${ms(ours)}, against ${against}: ${ms(plain)} (${verdict})`;
}

async function run(filter = '') {
  for (const file of readdirSync(`${__dirname}/cases`).filter(name => name.includes(filter))) {
    const measure: Case = require(`./cases/${file}`).default;
    for (const line of await measure())
      console.log(typeof line === 'string' ? `          ${line}` : describe(line));
  }
}

void run(process.argv[2]);
