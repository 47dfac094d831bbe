import { history } from 'app/_helpers/history';
import { Translate } from 'app/_translate';
import { useUser } from 'app/vantor/hooks/user';
import { PageLoader } from 'lib/components/PageLoader';
import { styled, T3 } from 'lib/styling';
import { Button, ErrorPage } from 'lib/ui';

/** The signed-in member's place. */
export default function App() {
  const { data: user, error } = useUser();
  if (error) return <ErrorPage showIcon showReloadButton message={error.message} />;
  if (!user) return <PageLoader />;
  return (
    <Page>
      <T3 as="h1">{user.displayName}</T3>
      <Button onClick={() => history.push('/logout')} text={<Translate id="logout" />} />
    </Page>
  );
}

const Page = styled.main`
  display: flex;
  flex-direction: column;
  align-items: center;
  gap: 1rem;
  max-width: 20rem;
  margin: 0 auto;
  padding: 4rem 1rem;
`;
