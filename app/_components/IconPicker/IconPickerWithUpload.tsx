import { ErrorLine } from 'app/_components/FormElements/ErrorLine';
import type { SvgIcon } from 'app/_components/Icon/svgIcon';
import { useFinishOnSave } from 'app/_helpers/unsavedWork/pendingInputs';
import { Translate } from 'app/_translate';
import { styled } from 'lib/styling';
import { useEffect, useRef, useState } from 'react';
import { IconPicker } from './IconPicker';
import { InlineUpload } from './InlineUpload';

interface IconPickerWithUploadProps {
  iconUrl?: string | null;
  svgIcon?: SvgIcon | null;
  /** Store both arguments: one choice clears the other. */
  onChange: (iconUrl: string | null, svgIcon?: SvgIcon) => void;
}

interface Upload {
  previewUrl: string;
  file?: File;
  hasFailed?: boolean;
}

/**
 * An icon field that uploads a chosen image. The local preview is shown but never reported, since
 * no other device could load it; after a failure the former icon returns. The form is saved only once
 * the upload has ended, since it would store the former icon.
 */
export function IconPickerWithUpload({ iconUrl, svgIcon, onChange }: IconPickerWithUploadProps) {
  const [upload, setUpload] = useState<Upload>();
  const [prevUrl, setPrevUrl] = useState(iconUrl);
  if (prevUrl !== iconUrl) {
    setPrevUrl(iconUrl);
    setUpload(undefined);
  }

  const previewUrl = upload?.hasFailed ? undefined : upload?.previewUrl;
  useEffect(() => {
    if (previewUrl) return () => URL.revokeObjectURL(previewUrl);
  }, [previewUrl]);

  const isUploading = upload !== undefined && !upload.hasFailed;
  const [isAwaited, setAwaited] = useState(false);
  if (isAwaited && !isUploading) setAwaited(false);
  const field = useRef<HTMLDivElement>(null);
  useFinishOnSave(() => {
    setAwaited(isUploading);
    return !isUploading || field.current;
  });

  const amendUpload = (changes: Partial<Upload>) =>
    setUpload((current) => current && { ...current, ...changes });
  const choose: typeof onChange = (...icon) => {
    setUpload(undefined);
    onChange(...icon);
  };
  const handleImageChange = (file: File | null, url?: string | null) => {
    if (file) amendUpload({ file });
    else if (url?.startsWith('blob:')) setUpload({ previewUrl: url });
    else if (url) choose(url);
  };

  return (
    <Field ref={field}>
      <IconPicker
        defaultUrl={previewUrl ?? iconUrl}
        svgIcon={previewUrl ? null : svgIcon}
        onImageChange={handleImageChange}
        onSvgIconChange={(icon) => choose(null, icon)}
      />
      {upload?.file && (
        <InlineUpload
          key={upload.previewUrl}
          inlineFile={{ file: upload.file }}
          onFileUploaded={({ url }) => (url ? choose(url) : setUpload(undefined))}
          onError={() => amendUpload({ hasFailed: true })}
        />
      )}
      {isAwaited && (
        <ErrorLine>
          <Translate id="pending_comment_uploads_error" />
        </ErrorLine>
      )}
    </Field>
  );
}

const Field = styled.div`
  position: relative;
`;
