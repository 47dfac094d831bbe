import { faHome } from '@fortawesome/free-solid-svg-icons';
import { Translate } from 'app/_translate';
import { Icon } from 'lib/components/Icon';
import { styled } from 'lib/styling';
import { HeaderTile } from './HeaderTile';
import { HomePersonalizeButton } from './HomePersonalizeButton';
import { ListHeader } from './ListHeader';

export const HomeListHeader = () => (
  <ListHeader
    name={<Translate id="home_header" />}
    topLeftComponent={
      <HeaderTile>
        <Icon icon={faHome} />
      </HeaderTile>
    }
    topRightComponent={
      <Actions>
        <HomePersonalizeButton />
      </Actions>
    }
  />
);

const Actions = styled.div`
  width: fit-content;
`;
