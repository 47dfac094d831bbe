import { history } from 'app/_helpers/history';
import { useBridgeEvent } from './useBridgeEvent';

/** The phone's back button goes back inside the client and never leaves the app. */
export const useHandleBackButton = () =>
  useBridgeEvent('backbutton', () => {
    if (history.entryNumber > 0) void history.back();
  });
