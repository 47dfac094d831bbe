import { createContext, type ReactNode, useState } from 'react';
import { PendingInputs, PendingInputsContext } from './pendingInputs';

/** A part of the page that can close on its own: the screen, a dialog or the right drawer. */
export interface Place {
  /** Whether navigating to the path closes it. */
  closesAt: (pathname: string) => boolean;
  inputs: PendingInputs;
}

export const createPlace = (closesAt: Place['closesAt']): Place => ({
  closesAt,
  inputs: new PendingInputs(),
});

/** The place around a component. */
export const PlaceContext = createContext(createPlace(() => true));

/** Whether the URL selects the tab around a component, so that any navigation may close it. */
export const RoutedTabContext = createContext(false);

/** Locks the content of the surrounding dialog or drawer. */
export const LockContext = createContext<(isLocked: boolean) => void>(() => {});

/** Renders a dialog's or the drawer's content, which is one form for its inputs. */
export function PlaceProvider({ place, children }: { place: Place; children: ReactNode }) {
  const [isLocked, setLocked] = useState(false);
  return (
    <PlaceContext value={place}>
      <LockContext value={setLocked}>
        <PendingInputsContext value={place.inputs}>
          <div inert={isLocked} style={{ display: 'contents' }}>
            {children}
          </div>
        </PendingInputsContext>
      </LockContext>
    </PlaceContext>
  );
}
