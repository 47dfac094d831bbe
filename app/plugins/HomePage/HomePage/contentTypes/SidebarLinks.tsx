import { AppLinks } from 'app/plugins/HomeFeedApps/AppLinks';
import { useAllMenuLinks } from 'app/vantor/hooks/menu/query/useAllMenuLinks';
import type { HomePageBlockProps } from 'app/vantor/hooks/plugins/query/HomePageOptions';
import { styled } from 'lib/styling';

export const DEFAULT_POSITION = 'space-around';

export function SidebarLinks({ links, position = DEFAULT_POSITION }: HomePageBlockProps) {
  const { loading } = useAllMenuLinks();
  return (
    <Row data-loading={loading} style={{ justifyContent: position }}>
      <AppLinks links={links ?? []} />
    </Row>
  );
}

const Row = styled.div`
  display: flex;
  flex-wrap: wrap;
  width: 25rem;
  max-width: 100%;
  margin: 0 auto;
`;
