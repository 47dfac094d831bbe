import { type SessionKeys, sessionChanged } from 'app/_helpers/auth/sessionChanged';
import { getWirecall } from 'app/_helpers/wirecall';
import { useRootContext } from 'app/Root/RootContext';
import { Button } from 'lib/ui';

export default function LoginView() {
  const { setLoggedIn } = useRootContext();
  const signIn = async (form: FormData) => {
    const answer = await getWirecall().post<{ auth_info?: SessionKeys }>(
      '/login.json',
      Object.fromEntries(form),
    );
    if (!answer.auth_info) return;
    await sessionChanged(answer.auth_info);
    setLoggedIn(true);
  };
  return (
    <form action={signIn}>
      <input name="username" aria-label="User name" />
      <input name="password" type="password" aria-label="Password" />
      <Button text="Sign in" />
    </form>
  );
}
