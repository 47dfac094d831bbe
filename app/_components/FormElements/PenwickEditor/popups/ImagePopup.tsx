import { faArrowLeft, faLink, faUpload } from '@fortawesome/free-solid-svg-icons';
import { Translate } from 'app/_translate';
import { Glyph } from 'lib/components/Glyph';
import { isImageUrl } from 'lib/storedHTML/isImageUrl';
import { useRef, useState } from 'react';
import { insertImages, isImageFile } from '../images';
import { selectedImage } from '../selection';
import { completeUrl } from './completeUrl';
import type { PopupProps } from './EditorPopup';
import { ImageOptions } from './ImageOptions';
import {
  PopupButton,
  PopupField,
  PopupForm,
  PopupIconButton,
  PopupList,
  PopupRow,
  SubmitButton,
} from './popupParts';

/** Inserts an image by URL or, if it can be uploaded, from the device. Or edits the selected one. */
export function ImagePopup({ editor, onImageFiles, onClose }: PopupProps) {
  const [image] = useState(() => selectedImage(editor));
  const fileInput = useRef<HTMLInputElement>(null);
  const [step, setStep] = useState<'start' | 'url' | 'back'>(onImageFiles ? 'start' : 'url');
  const [url, setUrl] = useState('');
  const [isRefused, setIsRefused] = useState(false);
  if (image) return <ImageOptions editor={editor} image={image} onClose={onClose} />;

  const insertByUrl = () => {
    const src = completeUrl(url);
    if (!src || !isImageUrl(src)) return setIsRefused(true);
    insertImages(editor, [src]);
    onClose();
  };
  if (step === 'url')
    return (
      <PopupForm onSubmit={insertByUrl}>
        <PopupField
          label="editor_url"
          autoFocus
          required
          inputMode="url"
          value={url}
          error={isRefused ? 'editor_invalid_url' : undefined}
          onChange={setUrl}
        />
        <PopupRow>
          {onImageFiles && (
            <PopupIconButton
              label="editor_back"
              icon={faArrowLeft}
              onClick={() => setStep('back')}
            />
          )}
          <SubmitButton label="editor_insert" />
        </PopupRow>
      </PopupForm>
    );

  const insertFiles = (files: FileList | null) => {
    const images = [...(files ?? [])].filter(isImageFile);
    if (!images.length) return;
    onImageFiles?.(images);
    onClose();
  };
  return (
    <PopupList>
      <PopupButton onClick={() => fileInput.current?.click()}>
        <Glyph icon={faUpload} />
        <Translate id="editor_image_upload" />
      </PopupButton>
      <PopupButton autoFocus={step === 'back'} onClick={() => setStep('url')}>
        <Glyph icon={faLink} />
        <Translate id="editor_image_by_url" />
      </PopupButton>
      <input
        ref={fileInput}
        type="file"
        accept="image/*"
        multiple
        hidden
        onChange={({ target }) => insertFiles(target.files)}
      />
    </PopupList>
  );
}
