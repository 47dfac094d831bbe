import { useQuery } from '@apollo/client/react';
import { sessionChanged } from 'app/_helpers/auth/sessionChanged';
import { GET_USER } from 'app/vantor/gql/src/users/query/getUser';
import { Button } from 'lib/ui';
import { useRootContext } from './RootContext';

export default function App() {
  const { setLoggedIn } = useRootContext();
  const { data } = useQuery(GET_USER);
  const signOut = async () => {
    await sessionChanged(null);
    setLoggedIn(false);
  };
  return (
    <main>
      <h1>{data?.getMySettings.displayName}</h1>
      <Button onClick={signOut}>Sign out</Button>
    </main>
  );
}
