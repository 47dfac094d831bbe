import { Translate } from 'app/_translate';
import { styled, T3 } from 'lib/styling';
import { useAppSettings } from 'lib/ui';
import { withStyledBorderAndBackground } from './withStyledBorderAndBackground';

/** Greets the member while no post is open. */
function Welcome() {
  const { app_logo, app_name } = useAppSettings();
  return (
    <Column>
      {app_logo && <Logo src={app_logo} alt="" />}
      <T3>
        <Translate id="home_welcome_header" extraProps={{ appname: app_name }} />
      </T3>
    </Column>
  );
}

export default withStyledBorderAndBackground(Welcome);

const Column = styled.div`
  display: flex;
  flex-direction: column;
  align-items: center;
  gap: 1.5rem;
  padding-top: 10vh;
  text-align: center;
`;

const Logo = styled.img`
  max-width: min(100%, 16rem);
  height: 4rem;
`;
