import { AppLinks } from 'app/plugins/HomeFeedApps/AppLinks';
import type { HomePageBlockProps } from 'app/vantor/hooks/plugins/query/HomePageOptions';
import { styled } from 'lib/styling';

export const DEFAULT_POSITION = 'space-around';

export const SidebarLinks = ({ links, position = DEFAULT_POSITION }: HomePageBlockProps) => (
  <Row style={{ justifyContent: position }}>
    <AppLinks links={links ?? []} />
  </Row>
);

const Row = styled.div`
  display: flex;
  flex-wrap: wrap;
  width: 25rem;
  max-width: 100%;
  margin: 0 auto;
`;
