import { createContext, type ReactNode, useState } from 'react';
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

/** Takes no input while the form in it creates a record. */
function Lockable({ children }: { children: ReactNode }) {
  const [isLocked, setLocked] = useState(false);
  return (
    <LockContext value={setLocked}>
      <div inert={isLocked} style={{ display: 'contents' }}>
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
