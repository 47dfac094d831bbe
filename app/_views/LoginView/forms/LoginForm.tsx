import { useQueryParams } from 'app/_helpers/hooks/useQueryParams';
import { useLoginContext } from '../LoginContext';
import { DefaultLoginForm } from './DefaultLoginForm';
import { SingleButtonLoginForm } from './SingleButtonLoginForm';

/** The form to render for each alternative version. */
const loginFormMap = { drell: SingleButtonLoginForm };

/** The sign-in form of this organisation. */
export function LoginForm() {
  const { formAlternativeVersion } = useLoginContext();
  const { ignoreAlternateVersion } = useQueryParams();
  const hasOwnForm = formAlternativeVersion && !ignoreAlternateVersion;
  const Form = hasOwnForm ? loginFormMap[formAlternativeVersion] : DefaultLoginForm;
  return <Form />;
}
