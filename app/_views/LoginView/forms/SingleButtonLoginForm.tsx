import { Translate } from 'app/_translate';
import { FullWidthBanner } from 'lib/components/FullWidthBanner';
import { styled } from 'lib/styling';
import { brandTextColor } from 'lib/theme/readableOn';
import { Button } from 'lib/ui';
import type { FormEvent } from 'react';
import { FormAuthContainer } from '../frame/FormAuthContainer';
import { FormDescription } from '../frame/FormDescription';
import { Link } from '../frame/Link';
import { useLoginWithAuthTypeCheck } from '../hooks/useLoginWithAuthTypeCheck';
import { loginRoutes } from '../loginRoutes';

/** Opens the default form even if the organisation has an alternative one. */
const regularLoginPageRoute = `${loginRoutes.login}?ignoreAlternateVersion=1`;

/** One button that leads to the organisation's identity provider. */
export function SingleButtonLoginForm() {
  const { loginWithAuthTypeCheck, error, loading, response } = useLoginWithAuthTypeCheck();
  const signIn = (event: FormEvent) => {
    event.preventDefault();
    void loginWithAuthTypeCheck({ singleButtonSignOn: 1 });
  };
  return (
    <FormAuthContainer loginResponse={response} error={error}>
      <Column onSubmit={signIn}>
        <Heading as="h2">
          <Translate id="login_header" />
        </Heading>
        <div>
          <Button
            width="auto"
            text={
              <Label>
                <Translate id="single_button_sign_in" />
              </Label>
            }
            disabled={loading || response?.success}
          />
        </div>
        <Rule>{error && <FullWidthBanner error={error} />}</Rule>
        <Translate id="or" />
        <Choices>
          <Link to={loginRoutes.join}>
            <Translate id="join" />
          </Link>
          /
          <Link to={regularLoginPageRoute}>
            <Translate id="login_as_guest" />
          </Link>
        </Choices>
        <Link to={loginRoutes.about}>
          <Translate id="about_us" />
        </Link>
      </Column>
    </FormAuthContainer>
  );
}

const Column = styled.form`
  display: flex;
  flex-direction: column;
  align-items: center;
  gap: 0.5rem;
`;

const Heading = styled(FormDescription)`
  margin-top: 0;
  font-size: 1.5rem;
  text-align: center;
`;

const Label = styled.span`
  padding-left: 0.5rem;
`;

const Rule = styled.div`
  box-sizing: border-box;
  width: 100%;
  min-height: 1.5rem;
  padding-bottom: 0.5rem;
  border-bottom: 2px solid ${({ theme }) => theme.color.neutral[400]};
`;

const Choices = styled.div`
  display: flex;
  gap: 0.5rem;
  && a {
    color: ${brandTextColor('primary')};
  }
`;
