import { spawn } from 'node:child_process';
import { join } from 'node:path';
import { START } from './moment';

/**
 * Serves a build on a free port, with a stand-in of its own, until this process ends. Returns its
 * address. The stand-in's clock starts at `start`, by default the moment of the journeys.
 */
export function serve(folder: string, start = START) {
  const server = spawn(process.execPath, ['--import', 'tsx', 'stand-in/src/server.ts', folder], {
    cwd: join(__dirname, '..'),
    env: { ...process.env, PORT: '0', STAND_IN_START: start },
    stdio: ['ignore', 'pipe', 'inherit'],
  });
  process.once('exit', () => server.kill());

  return new Promise<string>((resolve, reject) => {
    server.once('exit', () => reject(new Error('The stand-in did not start.')));
    server.stdout.once('data', greeting => {
      resolve(/http:\/\/[^,]+/.exec(String(greeting))![0]);
      server.stdout.destroy();
      server.unref();
    });
  });
}
