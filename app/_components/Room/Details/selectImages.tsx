import {
  faCamera,
  faImage,
  faUpload,
  faWandMagicSparkles,
} from '@fortawesome/free-solid-svg-icons';
import { useMenuAnchor } from 'app/_components/Buttons/useMenuAnchor';
import type { AnchoredMenuProps } from 'app/_components/MenuDropdowns/DefaultListMenu';
import { Menu } from 'app/_components/MenuDropdowns/Menu';
import { useModal } from 'app/_components/Modals/ModalContext';
import { ModalType } from 'app/_components/Modals/ModalType';
import { Translate } from 'app/_translate';
import { styled } from 'lib/styling';
import { Button } from 'lib/ui';
import type { RoomSectionContext } from '../roomState';
import { ImagePickerButton } from './ImagePickerButton';

interface Props {
  context: RoomSectionContext;
}

export const SelectBannerImage = ({ context }: Props) => (
  <ImagePickerButton
    labelId="select_banner_image"
    icon={faImage}
    onPick={(banner, bannerFile) => context.dispatch({ type: 'setBanner', banner, bannerFile })}
  />
);

/** Offers to upload the room's icon or to design one. */
export function RoomAvatarMenuButton({ context }: Props) {
  const { anchor, open, close } = useMenuAnchor();
  return (
    <>
      <Button
        secondary
        rightIcon={faCamera}
        text={<Translate id="add_avatar" />}
        aria-haspopup="dialog"
        active={anchor !== null}
        onClick={open}
      />
      {anchor && (
        <SelectRoomIconMenuButton context={context} anchorEl={anchor} open onClose={close} />
      )}
    </>
  );
}

function SelectRoomIconMenuButton({
  context: { state, dispatch },
  ...menu
}: Props & AnchoredMenuProps) {
  const { openModal } = useModal();
  const setImage = (icon: string, iconFile: File) => {
    dispatch({ type: 'setIcon', icon, iconFile });
    menu.onClose();
  };
  const design = () => {
    menu.onClose();
    openModal(ModalType.iconCreator, undefined, {
      svgIcon: state.svgIcon,
      onSelect: (svgIcon) => dispatch({ type: 'setIcon', svgIcon }),
    });
  };
  return (
    <Menu {...menu}>
      <Choices>
        <ImagePickerButton labelId="upload_image" icon={faUpload} onPick={setImage} />
        <Button
          secondary
          rightIcon={faWandMagicSparkles}
          text={<Translate id={state.svgIcon ? 'edit_icon' : 'design_icon'} />}
          onClick={design}
        />
      </Choices>
    </Menu>
  );
}

const Choices = styled.div`
  display: grid;
  gap: 0.5rem;
  padding: 0.5rem;
`;
