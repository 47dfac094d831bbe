/** Somebody to ask before the right drawer closes. */
export interface CloseVeto {
  id: string;
  callback: () => { shouldClose: boolean } | undefined;
  /** Lets the drawer close whatever the callback answers. */
  shouldClose: boolean;
}

/** A later veto of the same asker takes the place of the earlier one. */
export const withVeto = (vetoes: readonly CloseVeto[], veto: CloseVeto) => [
  ...vetoes.filter(({ id }) => id !== veto.id),
  veto,
];

/** Asks everybody, also when the first one already agrees. */
export function mayClose(vetoes: readonly CloseVeto[]) {
  const answers = vetoes.map(({ callback, shouldClose }) => callback()?.shouldClose || shouldClose);
  return answers.length === 0 || answers.includes(true);
}
