/** A callback that can stop the right drawer from closing. */
export interface CloseVeto {
  id: string;
  callback: () => { shouldClose: boolean } | undefined;
  /** Lets the drawer close whatever the callback returns. */
  shouldClose: boolean;
}

/** Adds a veto, replacing any earlier one with the same id. */
export const withVeto = (vetoes: readonly CloseVeto[], veto: CloseVeto) => [
  ...vetoes.filter(({ id }) => id !== veto.id),
  veto,
];

/** Runs every callback, without short-circuiting. One that allows closing is enough. */
export function mayClose(vetoes: readonly CloseVeto[]) {
  const results = vetoes.map(({ callback, shouldClose }) => callback()?.shouldClose || shouldClose);
  return results.length === 0 || results.includes(true);
}
