/*
 * Looks up a user name and offers the organisations found. The name comes from the login context,
 * and the result of `useFindMyApp` drives the rest: a single match is followed by an effect
 * without a click, while longer lists wait for a choice in `FoundApps`. An empty result goes to
 * `FoundApps` too, which then says so.
 */
import { faSearch } from '@fortawesome/free-solid-svg-icons';
import { Translate, useTranslate } from 'app/_translate';
import { useFindMyApp } from 'app/vantor/hooks/session/query/useFindMyApp';
import { isNative } from 'lib/bridge';
import { FullWidthBanner } from 'lib/components/FullWidthBanner';
import { Spinner } from 'lib/components/Spinner';
import { styled } from 'lib/styling';
import { useEffect, useEffectEvent } from 'react';
import { Form, SubmitButton, UsernameField } from '../../frame/Form';
import { FormContainer } from '../../frame/FormContainer';
import { Link } from '../../frame/Link';
import { useLoginContext } from '../../LoginContext';
import { loginRoutes } from '../../loginRoutes';
import { FoundApps } from './FoundApps';
import { useHandleAppRedirect } from './useHandleAppRedirect';

/** Finds the organisations that know a user name, and moves to the only or the chosen one. */
export default function FindAppForm() {
  const { username } = useLoginContext();
  const { findMyApp, loading, error, data } = useFindMyApp();
  const { redirectApp } = useHandleAppRedirect();
  const loadingText = useTranslate({ id: 'loading' });

  // Undefined before a search, and for zero or several matches, so the effect below acts on
  // exactly one.
  const onlyApp = data?.length === 1 ? data[0] : undefined;
  // Lets the effect call the latest `redirectApp`, with the current user name, without listing it
  // as a dependency. Otherwise a new function on a later render would start the move again.
  const move = useEffectEvent(redirectApp);
  useEffect(() => {
    if (onlyApp) void move({ domain: onlyApp });
  }, [onlyApp]);

  return (
    <FormContainer>
      <Form onSubmit={() => findMyApp({ username })}>
        <UsernameField name="username" hint="login_msg_email_or_usr" />
        <SubmitButton label="find_my_app" isSending={loading} rightIcon={faSearch} />
        {error && <FullWidthBanner error={error} />}
      </Form>
      {loading && <Spinner isRelative size={30} text={loadingText} />}
      {data && <FoundApps apps={data} />}
      {isNative() && (
        <BackLink to={loginRoutes.main}>
          <Translate id="back_arrows" />
        </BackLink>
      )}
    </FormContainer>
  );
}

const BackLink = styled(Link)`
  margin-top: 1rem;
`;
