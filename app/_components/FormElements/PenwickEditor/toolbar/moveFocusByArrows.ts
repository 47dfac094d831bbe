import type { KeyboardEvent } from 'react';

/** Moves the focus among a container's buttons, which are laid out in rows of `columns`. */
export function moveFocusByArrows(event: KeyboardEvent<HTMLElement>, columns = 1) {
  const buttons = [...event.currentTarget.querySelectorAll('button')];
  const index = buttons.findIndex((button) => button.matches(':focus'));
  const targets: Record<string, number> = {
    ArrowLeft: index - 1,
    ArrowRight: index + 1,
    ArrowUp: index - columns,
    ArrowDown: index + columns,
    Home: 0,
    End: -1,
  };
  const target = targets[event.key];
  if (index < 0 || target === undefined) return;
  event.preventDefault();
  buttons.at(target % buttons.length)?.focus();
}
