/** How long the router's own way back may take, on a phone that is busy. */
const PATIENCE = 250;

/** The entry of the browser's history that is shown, while the address is still on the way back to it. */
let shownEntry: number | undefined;
let timer: ReturnType<typeof setTimeout>;

const stepsTo = (entry: number) => entry - (window.history.state?.idx ?? 0);

function returnIfLate() {
  clearTimeout(timer);
  timer = setTimeout(() => {
    if (shownEntry === undefined) return;
    window.history.go(stepsTo(shownEntry));
    returnIfLate();
  }, PATIENCE);
}

/** Call it when the router has refused a step in the history, which it then undoes. */
export function noteRefusedStep(entry: number) {
  if (stepsTo(entry) === 0) return;
  shownEntry = entry;
  returnIfLate();
}

/** Whether the address still names another entry than the shown one. */
export const isAddressReturning = () => shownEntry !== undefined;

/** Call it when another entry is shown, so that there is nothing left to return to. */
export function forgetRefusedStep() {
  shownEntry = undefined;
}

/**
 * A second press of Back can overtake the undoing of a refused one, and the browser then drops that.
 * The router would take the press for its end, and the address would name another screen than the
 * shown one. So the router only hears of the arrival. Call this before it is created.
 */
export function undoQuickSteps() {
  window.addEventListener('popstate', (event) => {
    if (shownEntry === undefined) return;
    if (stepsTo(shownEntry) === 0) return forgetRefusedStep();
    event.stopImmediatePropagation();
    returnIfLate();
  });
}
