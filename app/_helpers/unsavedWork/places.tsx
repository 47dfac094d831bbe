import { createContext, type ReactNode, useRef, useState } from 'react';
import { PendingInputs, PendingInputsContext } from './pendingInputs';

/** A part of the page that can close on its own: the screen, a dialog or the right drawer. */
export interface Place {
  /** Whether navigating to the path closes it. `isNewEntry` is false for Back, Forward and redirects. */
  closesAt: (pathname: string, isNewEntry: boolean) => boolean;
  inputs: PendingInputs;
}

export const createPlace = (closesAt: Place['closesAt']): Place => ({
  closesAt,
  inputs: new PendingInputs(),
});

export const screenPlace = createPlace(() => true);

/** The place around a component. */
export const PlaceContext = createContext(screenPlace);

/** Whether the URL selects the tab around a component, so that any navigation may close it. */
export const RoutedTabContext = createContext(false);

/** Locks the surrounding dialog, drawer or `Lockable`. */
export const LockContext = createContext<(isLocked: boolean) => void>(() => {});

const WAY_OUT = 'data-way-out';

/** Spread it on the button that closes a form: it works while the form is locked. */
export const STAYS_USABLE = { [WAY_OUT]: '' };

/** Everything in an element but the way out of it, and what that stands in. */
function besidesWayOut(element: Element): HTMLElement[] {
  return [...element.children].flatMap((child) => {
    if (child.matches(`[${WAY_OUT}]`) || !(child instanceof HTMLElement) || child.inert) return [];
    return child.querySelector(`[${WAY_OUT}]`) ? besidesWayOut(child) : child;
  });
}

/** Takes no input while the form in it creates a record. */
function Lockable({ children }: { children: ReactNode }) {
  const form = useRef<HTMLDivElement>(null);
  const locked = useRef<HTMLElement[]>([]);
  const [setLocked] = useState(() => (isLocked: boolean) => {
    if (isLocked && form.current) locked.current = besidesWayOut(form.current);
    for (const element of locked.current) element.inert = isLocked;
  });
  return (
    <LockContext value={setLocked}>
      <div ref={form} style={{ display: 'contents' }}>
        {children}
      </div>
    </LockContext>
  );
}

interface FormScopeProps {
  inputs?: PendingInputs;
  children: ReactNode;
}

/**
 * Surrounds a form on a screen, so that its inputs hold up its own save and no other. A dialog and the
 * drawer are one already.
 */
export function FormScope({ inputs, children }: FormScopeProps) {
  const [own] = useState(() => new PendingInputs());
  return (
    <PendingInputsContext value={inputs ?? own}>
      <Lockable>{children}</Lockable>
    </PendingInputsContext>
  );
}

/** Renders a dialog's or the drawer's content. */
export const PlaceProvider = ({ place, children }: { place: Place; children: ReactNode }) => (
  <PlaceContext value={place}>
    <FormScope inputs={place.inputs}>{children}</FormScope>
  </PlaceContext>
);
