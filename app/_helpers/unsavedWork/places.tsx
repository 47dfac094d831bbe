import { createContext, type ReactNode } from 'react';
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

/** Renders a dialog's or the drawer's content, which is one form for its inputs. */
export const PlaceProvider = ({ place, children }: { place: Place; children: ReactNode }) => (
  <PlaceContext value={place}>
    <PendingInputsContext value={place.inputs}>{children}</PendingInputsContext>
  </PlaceContext>
);
