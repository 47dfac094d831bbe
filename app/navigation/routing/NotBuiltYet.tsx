import { history, useHistory } from 'app/_helpers/history';
import { Translate } from 'app/_translate';
import { styled, T3, T5 } from 'lib/styling';
import { Button, useAppSettings } from 'lib/ui';
import { routes } from '../routes';

/** Placeholder for screens that aren't implemented yet. */
export function NotBuiltYet() {
  const { pathname } = useHistory().location;
  const { app_name } = useAppSettings();
  const isHome = pathname === routes.home;
  return (
    <Column>
      <T3 as="h1">{isHome ? app_name : pathname}</T3>
      <T5 as="p">
        <Translate id="page_not_available_yet" />
      </T5>
      {!isHome && (
        <HomeButton
          center
          width="auto"
          text={<Translate id="go_home" />}
          onClick={() => history.push(routes.home)}
        />
      )}
    </Column>
  );
}

const Column = styled.div`
  display: flex;
  flex-direction: column;
  align-items: center;
  justify-content: center;
  gap: 1rem;
  box-sizing: border-box;
  height: 100%;
  padding: 1rem;
  text-align: center;
  overflow-wrap: anywhere;
`;

const HomeButton = styled(Button)`
  padding: 0 1rem;
`;
