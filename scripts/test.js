// Runs every check. The lanes of a stage run side by side, and each step prints when it has ended.
const { spawn } = require('node:child_process');

const STAGES = [
  [['format', 'lint', 'types', 'native'], ['unit'], ['bundles']],
  // They need the bundles, and a quiet machine for their timeouts.
  [['journeys']],
];

function run(step) {
  const start = performance.now();
  const child = spawn(`npm run --silent ${step}`, { shell: true });
  const output = [];
  for (const stream of [child.stdout, child.stderr]) stream.on('data', chunk => output.push(chunk));

  return new Promise(resolve =>
    child.on('close', code => {
      const seconds = Math.round((performance.now() - start) / 1000);
      process.stdout.write(Buffer.concat(output));
      console.log(`\n${step}: ${code === 0 ? 'passed' : 'FAILED'} in ${seconds} s\n`);
      resolve(code === 0);
    }),
  );
}

async function failuresOf(lane) {
  const failed = [];
  for (const step of lane) if (!(await run(step))) failed.push(step);
  return failed;
}

async function test() {
  for (const lanes of STAGES) {
    console.log(`Running: ${lanes.flat().join(', ')}\n`);
    const failed = (await Promise.all(lanes.map(failuresOf))).flat();
    if (failed.length > 0) {
      console.error(`Failed: ${failed.join(', ')}`);
      process.exitCode = 1;
      return;
    }
  }
}

void test();
