import { Translate } from 'app/_translate';
import { usePersonalHomefeedApps } from 'app/vantor/hooks/plugins/query/usePersonalHomefeedApps';
import { styled, T5 } from 'lib/styling';
import { Fragment } from 'react';
import { AppLinks } from './AppLinks';

export default function HomeFeedAppsContent() {
  const { data: plugins } = usePersonalHomefeedApps({ fetchPolicy: 'network-only' });
  if (!plugins.length) return null;
  return (
    <>
      {plugins.map(({ id, typeSpecificProps }) => (
        <Fragment key={id}>
          <Heading as="h2">
            <Translate id="my_apps" />
          </Heading>
          <Tiles>
            <AppLinks links={typeSpecificProps ?? []} />
          </Tiles>
        </Fragment>
      ))}
      <Heading as="h2">
        <Translate id="feed" />
      </Heading>
    </>
  );
}

const Heading = styled(T5)`
  display: block;
  margin: 0.5rem 0;
  font-weight: bold;
`;

const Tiles = styled.div`
  display: flex;
  flex-wrap: wrap;
  justify-content: space-evenly;
`;
