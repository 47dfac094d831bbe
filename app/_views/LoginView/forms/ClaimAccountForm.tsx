/*
 * Gathers the personal details and the new password, and hands them to
 * `useClaimAccountAndAutoLogIn` in a single call. The user name comes from the shared login
 * context, so one typed on another sign-in form is already present here. The other values are read
 * from the form at the moment of submitting. On success the visitor goes straight into the app;
 * otherwise the form stays and shows the hook's error.
 */
import { Translate } from 'app/_translate';
import { FullWidthBanner } from 'lib/components/FullWidthBanner';
import {
  Field,
  type FieldReader,
  Form,
  NewPasswordField,
  SubmitButton,
  UsernameField,
} from '../frame/Form';
import { FormAuthContainer } from '../frame/FormAuthContainer';
import { Link } from '../frame/Link';
import { useEnterApp } from '../frame/useEnterApp';
import { useClaimAccountAndAutoLogIn } from '../hooks/useClaimAccountAndAutoLogIn';
import { useLoginContext } from '../LoginContext';
import { loginRoutes } from '../loginRoutes';

/** An employee proves who they are and sets the password of their prepared account. */
export default function ClaimAccountForm() {
  const { username } = useLoginContext();
  const { claimAccountAndAutoLogIn, loading, error } = useClaimAccountAndAutoLogIn();
  const enterApp = useEnterApp();

  async function submit(field: FieldReader) {
    // Both passwords are passed on as typed: this form does not compare them itself, so a mismatch
    // has to come back as an error from the hook.
    const { success } = await claimAccountAndAutoLogIn({
      username,
      dateOfBirth: field('dateOfBirth'),
      email: field('email'),
      phoneNumber: field('phone'),
      password: field('password'),
      confirmPassword: field('confirmPassword'),
    });
    // Without success nothing navigates, so the typed details remain for another attempt.
    if (success) enterApp('/');
  }

  return (
    <FormAuthContainer>
      <Form onSubmit={submit}>
        <UsernameField name="username" hint="employee_id" />
        {/* Browsers show no placeholder in a date input, so it also has a label. */}
        <Field
          type="date"
          name="dateOfBirth"
          hint="date_of_birth"
          label={<Translate id="date_of_birth" />}
          autoComplete="bday"
        />
        <Field type="email" name="email" hint="email_address" autoComplete="email" />
        <Field type="tel" name="phone" hint="phone_number" autoComplete="tel" />
        <NewPasswordField name="password" hint="login_password" />
        <NewPasswordField name="confirmPassword" hint="login_confirm_password" />
        <SubmitButton label="join_now" isSending={loading} />
        {error && <FullWidthBanner error={error} />}
        <Link to={loginRoutes.login}>
          <Translate id="back_arrows" />
        </Link>
      </Form>
    </FormAuthContainer>
  );
}
