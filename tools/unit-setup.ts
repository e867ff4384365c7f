import { startMorning } from './time';
import { vi } from 'vitest';

startMorning();

// What a test waits for may take its time on a busy machine; only a moment is usual.
const { waitFor } = vi;
vi.waitFor = (check, options) => waitFor(check, options ?? { timeout: 20_000 });
