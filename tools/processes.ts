import { type ChildProcess, spawn } from 'node:child_process';
import { createServer } from 'node:net';
import { once } from 'node:events';

/** Keeps Expo to this machine, and its hands off the project's settings. */
const quietExpo = {
  EXPO_OFFLINE: '1',
  EXPO_NO_TELEMETRY: '1',
  EXPO_NO_TYPESCRIPT_SETUP: '1',
  EXPO_UNSTABLE_HEADLESS: '1',
};

type Settings = Readonly<Record<string, string>>;

const running = new Set<ChildProcess>();

function end(child: ChildProcess) {
  if (child.pid === undefined || child.exitCode !== null) return;
  try {
    process.kill(-child.pid, 'SIGTERM');
  } catch {
    // It has just ended by itself.
  }
}

process.on('exit', () => {
  for (const child of running) end(child);
});
for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP'] as const) {
  process.on(signal, () => process.exit(signal === 'SIGINT' ? 130 : 143));
}

/** Starts a program of the project; it and all that it starts end with us. */
export function start(command: string, args: readonly string[], env: Settings = {}): ChildProcess {
  const child = spawn(command, args, {
    detached: true,
    env: { ...process.env, ...quietExpo, ...env },
    stdio: ['ignore', 'pipe', 'pipe'],
  });
  running.add(child);
  child.on('exit', () => running.delete(child));
  return child;
}

export interface Outcome {
  readonly ok: boolean;
  readonly output: string;
  readonly seconds: number;
}

/** Ends a tool that was asked for something that isn't there: it says what, not where in its code. */
export function giveUp(failure: unknown): void {
  console.error(failure instanceof Error ? failure.message : failure);
  process.exit(1);
}

/** Runs a program to its end. What it says meanwhile can be heard. */
export async function run(
  command: string,
  args: readonly string[],
  env?: Settings,
  hear: (text: string) => void = () => {},
): Promise<Outcome> {
  const since = performance.now();
  const child = start(command, args, env);
  let output = '';
  for (const stream of [child.stdout, child.stderr]) {
    stream?.on('data', (text: Buffer) => {
      output += text.toString();
      hear(text.toString());
    });
  }
  const [code] = await once(child, 'close');
  return { ok: code === 0, output, seconds: (performance.now() - since) / 1_000 };
}

/** That port, or the next one that is free. */
export async function freePort(wanted: number): Promise<number> {
  const server = createServer();
  server.listen(wanted);
  const isFree = await once(server, 'listening').then(
    () => true,
    () => false,
  );
  if (!isFree) return freePort(wanted + 1);
  server.close();
  await once(server, 'close');
  return wanted;
}
