import { faPlus } from '@fortawesome/free-solid-svg-icons';
import { useMenuAnchor } from 'app/_components/Buttons/useMenuAnchor';
import { Menu } from 'app/_components/MenuDropdowns/Menu';
import { uuid } from 'app/_helpers/uuid';
import { Translate } from 'app/_translate';
import { Button } from 'lib/components/Button';
import { styled } from 'lib/styling';
import type { Ref } from 'react';
import { HomePageComponentType } from '../HomePageComponentType';
import { labelOf } from './blockLabels';
import { useBlocks } from './useBlocks';

export function AddComponentButton({ ref }: { ref?: Ref<HTMLButtonElement> }) {
  const { updateBlocks } = useBlocks();
  const { anchor, open, close } = useMenuAnchor();
  function add(type: HomePageComponentType) {
    const block = { id: uuid(), type, props: {} };
    updateBlocks((blocks) => [...blocks, block]);
    close();
  }
  return (
    <Row>
      <Button
        ref={ref}
        tertiary
        width="auto"
        leftIcon={faPlus}
        aria-haspopup="dialog"
        text={<Translate id="home_page_add" />}
        onClick={open}
      />
      {anchor && (
        <Menu open anchorEl={anchor} onClose={close}>
          {Object.values(HomePageComponentType).map((type) => (
            <Choice
              key={type}
              secondary
              text={<Translate id={labelOf(type)} />}
              onClick={() => add(type)}
            />
          ))}
        </Menu>
      )}
    </Row>
  );
}

const Row = styled.div`
  display: flex;
  justify-content: flex-end;
`;

const Choice = styled(Button)`
  box-shadow: none;
`;
