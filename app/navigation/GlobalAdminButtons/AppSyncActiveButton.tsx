/*
 * Shows a toggle whose state comes from the app settings and not from the click. A click runs the
 * mutation for the opposite state, then refetches the settings, which brings the new value back
 * into the button. Meanwhile the icon spins and further clicks are dropped.
 */
import { faCaretUp, faSync } from '@fortawesome/free-solid-svg-icons';
import { useTranslate } from 'app/_translate';
import { useTurnOffAppSync } from 'app/vantor/hooks/settings/mutations/useTurnOffAppSync';
import { useTurnOnAppSync } from 'app/vantor/hooks/settings/mutations/useTurnOnAppSync';
import { Glyph } from 'lib/components/Glyph';
import { styled } from 'lib/styling';
import { useSettings } from 'lib/ui';
import { useState } from 'react';
import { AdminButton } from './AdminButton';

/** Switches the organisation between its own server and the managed back end, if available. */
export function AppSyncActiveButton() {
  const { settings, refetch } = useSettings();
  // Without GraphQL settings both values are undefined, so the button isn't rendered.
  const { useAppSync, appSyncAvailable } = settings.app.graphql_settings ?? {};
  const { turnOnAppSync } = useTurnOnAppSync();
  const { turnOffAppSync } = useTurnOffAppSync();
  const title = useTranslate({ id: 'admin_managed_back_end' });
  const [isChanging, setIsChanging] = useState(false);
  if (!appSyncAvailable) return null;

  const change = async () => {
    if (isChanging) return;
    setIsChanging(true);
    try {
      await (useAppSync ? turnOffAppSync() : turnOnAppSync());
      // Awaited before the busy state ends, so that the next click decides by the refetched value.
      await refetch();
    } finally {
      // Runs after a failure too, or the button would spin and refuse clicks for good.
      setIsChanging(false);
    }
  };
  const symbol = (
    <Stack>
      <Glyph icon={faSync} spin={isChanging} />
      <Small icon={faCaretUp} />
    </Stack>
  );
  return (
    <AdminButton
      title={title}
      iconComponent={symbol}
      isOn={useAppSync === true}
      isBusy={isChanging}
      onClick={change}
    />
  );
}

/**
 * Both icons share one grid cell, which centres the small caret on the sync icon.
 */
const Stack = styled.span`
  display: grid;
  place-items: center;
  font-size: 1.8rem;
  > * {
    grid-area: 1 / 1;
  }
`;

const Small = styled(Glyph)`
  font-size: 0.6rem;
`;
