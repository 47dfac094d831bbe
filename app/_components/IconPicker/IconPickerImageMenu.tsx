/*
 * Offers uploading a file or entering a URL in a menu that is open for as long as it is mounted.
 * The parent must therefore unmount it in `onClose`, which is called when cropping starts, when
 * the upload yields a URL and before the URL dialog opens.
 */
import { faLink } from '@fortawesome/free-solid-svg-icons';
import { ImageCropSelector } from 'app/_components/ImageCropSelector/ImageCropSelector';
import { Menu } from 'app/_components/MenuDropdowns/Menu';
import { Translate } from 'app/_translate';
import { styled } from 'lib/styling';
import { Button } from 'lib/ui';
import { useModal } from '../Modals/ModalContext';
import { ModalType } from '../Modals/ModalType';

interface IconPickerImageMenuProps {
  anchorEl: HTMLElement;
  /**
   * Doesn't close the menu by itself, unlike a URL from the same selector.
   */
  onFileChange: (file: File) => void;
  /**
   * Also handed to the URL dialog, which outlives this menu, so it must still work after the menu
   * is unmounted.
   */
  onUrlChange: (url: string) => void;
  onClose: () => void;
}

/** The two sources of an image icon. It closes when a dialog opens, which it would cover. */
export function IconPickerImageMenu({
  anchorEl,
  onFileChange,
  onUrlChange,
  onClose,
}: IconPickerImageMenuProps) {
  const { openModal } = useModal();
  const askForUrl = () => {
    onClose();
    openModal(ModalType.iconFromUrl, {}, { onSelect: onUrlChange });
  };
  return (
    <Menu open anchorEl={anchorEl} onClose={onClose}>
      <Entries>
        <ImageCropSelector
          width={256}
          height={256}
          allowSmallerSizes
          accept="image/*"
          buttonText={<Translate id="upload_file" />}
          onCropStart={onClose}
          onFileChange={onFileChange}
          onUrlChange={(url) => {
            onUrlChange(url);
            onClose();
          }}
        />
        <Button
          secondary
          rightIcon={faLink}
          text={<Translate id="from_url" />}
          onClick={askForUrl}
        />
      </Entries>
    </Menu>
  );
}

const Entries = styled.div`
  display: grid;
  min-width: 11rem;
  padding: 0.25rem;
  button {
    box-shadow: none;
  }
`;
