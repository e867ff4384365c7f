/** The letters of the programs as lines, five units high around their middle. */
export const letters = {
  A: 'M-2 2.5L0-2.5l2 5M-1.4.9h2.8',
  B: 'M-1.6-2.5v5H.3a1.45 1.45 0 0 0 0-2.9h-1.9H0a1.05 1.05 0 0 0 0-2.1z',
  C: 'M1.9-1.7a2.4 2.4 0 1 0 0 3.4',
  D: 'M-1.7-2.5v5h.9a2.5 2.5 0 0 0 0-5z',
} as const;
