import type { SvgIcon } from 'app/_components/Icon/svgIcon';
import { styled } from 'lib/styling';
import { useEffect, useState } from 'react';
import { IconPicker } from './IconPicker';
import { InlineUpload } from './InlineUpload';

interface IconPickerWithUploadProps {
  iconUrl?: string | null;
  svgIcon?: SvgIcon | null;
  /** Store both arguments: one choice clears the other. */
  onChange: (iconUrl: string | null, svgIcon?: SvgIcon) => void;
  /** A form that is saved during an upload would store the former icon. */
  onUploadingChange?: (isUploading: boolean) => void;
}

interface Upload {
  previewUrl: string;
  file?: File;
  hasFailed?: boolean;
}

/**
 * An icon field that uploads a chosen image. The local preview is shown but never reported, since
 * no other device could load it; after a failure the former icon returns.
 */
export function IconPickerWithUpload({
  iconUrl,
  svgIcon,
  onChange,
  onUploadingChange,
}: IconPickerWithUploadProps) {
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

  const isUploading = Boolean(upload?.file && !upload.hasFailed);
  useEffect(() => onUploadingChange?.(isUploading), [isUploading, onUploadingChange]);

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
    <Field>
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
    </Field>
  );
}

const Field = styled.div`
  position: relative;
`;
