import { faCameraAlt, faMagic } from '@fortawesome/free-solid-svg-icons';
import { useMenuAnchor } from 'app/_components/Buttons/useMenuAnchor';
import { IconImageSvgPreview } from 'app/_components/Icon/IconImageSvgPreview';
import type { SvgIcon } from 'app/_components/Icon/svgIcon';
import { Action } from 'app/_components/Modals/modalBodies/actions';
import { useLatest } from 'app/_helpers/hooks/useLatest';
import { useResettingState } from 'app/_helpers/hooks/useResettingState';
import { Translate } from 'app/_translate';
import { styled } from 'lib/styling';
import { useModal } from '../Modals/ModalContext';
import { ModalType } from '../Modals/ModalType';
import { IconPickerImageMenu } from './IconPickerImageMenu';

interface IconPickerProps {
  defaultUrl?: string | null;
  /** Takes precedence over the image. */
  svgIcon?: SvgIcon | null;
  /** A URL comes without a file. A file comes twice: its object URL, then it with the former URL. */
  onImageChange: (file: File | null, url: string | null | undefined) => void;
  onSvgIconChange: (svgIcon: SvgIcon) => void;
}

/** Shows an icon and lets the member replace it with an image or a designed one. */
export function IconPicker({
  defaultUrl,
  svgIcon,
  onImageChange,
  onSvgIconChange,
}: IconPickerProps) {
  const [url, setUrl] = useResettingState(defaultUrl);
  const { anchor, open, close } = useMenuAnchor();
  const { openModal } = useModal();
  // Dialogs keep the callbacks that they were opened with.
  const latest = useLatest({ onImageChange, onSvgIconChange, setUrl });

  const changeUrl = (picked: string) => {
    latest.current.setUrl(picked);
    latest.current.onImageChange(null, picked);
  };
  const design = () =>
    openModal(
      ModalType.iconCreator,
      {},
      { svgIcon, onSelect: (icon) => latest.current.onSvgIconChange(icon) },
    );

  return (
    <Row>
      {/* Remount without a URL, or the preview would keep showing the last image. */}
      <IconImageSvgPreview key={url ? 'image' : 'none'} src={url} svgIcon={svgIcon} size={256} />
      <Buttons>
        <Action
          aria-haspopup="dialog"
          active={anchor !== null}
          rightIcon={faCameraAlt}
          text={<Translate id="add_image" />}
          onClick={open}
        />
        <Action
          rightIcon={faMagic}
          text={<Translate id={svgIcon ? 'edit_icon' : 'design_icon'} />}
          onClick={design}
        />
      </Buttons>
      {anchor && (
        <IconPickerImageMenu
          anchorEl={anchor}
          onClose={close}
          onUrlChange={changeUrl}
          onFileChange={(file) => latest.current.onImageChange(file, url)}
        />
      )}
    </Row>
  );
}

const Row = styled.div`
  display: flex;
  align-items: center;
  gap: 1rem;
`;

const Buttons = styled.div`
  display: flex;
  flex-wrap: wrap;
  gap: 0.5rem;
`;
