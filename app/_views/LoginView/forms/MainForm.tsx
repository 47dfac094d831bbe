/*
 * Offers the two ways in, plus a link to the about page if the settings have a text for it. Both
 * targets depend on whether this is the generic native app.
 */
import { faSignIn } from '@fortawesome/free-solid-svg-icons';
import { isGenericNativeApp } from 'app/_helpers/auth/utils';
import { history } from 'app/_helpers/history';
import { Translate } from 'app/_translate';
import { styled } from 'lib/styling';
import { Button, useAppSettings } from 'lib/ui';
import { FormAuthContainer } from '../frame/FormAuthContainer';
import { Link } from '../frame/Link';
import { loginRoutes } from '../loginRoutes';

/** Where the phone app starts: sign in, or become a member. */
export function MainForm() {
  const { about_us } = useAppSettings();
  // The generic app is not tied to one organisation: it leads to the search and to the access
  // request. Otherwise the buttons lead to the sign-in form and to joining.
  const isGeneric = isGenericNativeApp();
  return (
    <FormAuthContainer>
      <Column>
        <Button
          text={<Translate id="log_in" />}
          rightIcon={faSignIn}
          onClick={() => history.push(isGeneric ? loginRoutes.find : loginRoutes.login)}
        />
        <Link to={isGeneric ? loginRoutes.access : loginRoutes.join}>
          <Translate id={isGeneric ? 'get_access' : 'join_now'} />
        </Link>
        {about_us && (
          <Link to={loginRoutes.about}>
            <Translate id="about_us" />
          </Link>
        )}
      </Column>
    </FormAuthContainer>
  );
}

const Column = styled.div`
  display: flex;
  flex-direction: column;
  gap: 0.75rem;
  width: 12rem;
  margin: 0 auto;
`;
