import { closeTopLayer } from 'app/_helpers/closeOnBack';
import { history } from 'app/_helpers/history';
import { useBridgeEvent } from './useBridgeEvent';

/** The phone's back button goes back inside the client and never leaves the app. */
export const useHandleBackButton = () =>
  useBridgeEvent('backbutton', () => {
    if (!closeTopLayer() && history.entryNumber > 0) void history.back();
  });
