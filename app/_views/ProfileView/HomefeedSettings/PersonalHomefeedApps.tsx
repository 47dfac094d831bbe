import { Translate } from 'app/_translate';
import { usePersonalHomefeedApps } from 'app/vantor/hooks/plugins/query/usePersonalHomefeedApps';
import { styled } from 'lib/styling';
import { white } from 'lib/theme/themed';
import { ErrorBoundary } from 'lib/ui';
import { TopLabel } from '../TopLabel';
import { PersonalHomefeedAppsController } from './PersonalHomefeedAppsController';
import { PersonalHomefeedAppsSettingsContextProvider } from './PersonalHomefeedAppsSettingsContext';

/** The signed-in member's links above the home feed, whichever profile is open. */
export function PersonalHomefeedApps() {
  const { data: plugins } = usePersonalHomefeedApps({ fetchPolicy: 'network-only' });
  if (!plugins.length) return null;
  return (
    <ErrorBoundary>
      <TopLabel label={<Translate id="update_personal_homefeed_apps" />} />
      <Card>
        {plugins.map((plugin) => (
          <PersonalHomefeedAppsSettingsContextProvider key={plugin.id} plugin={plugin}>
            <PersonalHomefeedAppsController />
          </PersonalHomefeedAppsSettingsContextProvider>
        ))}
      </Card>
    </ErrorBoundary>
  );
}

const Card = styled.div`
  display: flex;
  flex-direction: column;
  margin: 0.5rem 0.5rem 1.5rem;
  padding: 0.5rem;
  border-radius: 0.375rem;
  background: ${white};
  box-shadow: ${({ theme }) => theme.shadow.light};
`;
