import { faUndo } from '@fortawesome/free-solid-svg-icons';
import { Label } from 'app/_components/FormElements/Label';
import { Action } from 'app/_components/Modals/modalBodies/actions';
import { useErrorSnackbar } from 'app/_components/ToastNotifications/useErrorSnackbar';
import Tooltip from 'app/_components/Tooltip/Tooltip';
import { useSingleFlight } from 'app/_helpers/hooks/useSingleFlight';
import { Translate } from 'app/_translate';
import { useTranslation } from 'app/_translate/TranslationContext';
import { useDefaultAppIcon } from 'app/vantor/hooks/images/query/useDefaultAppIcon';
import { useDefaultAppLogo } from 'app/vantor/hooks/images/query/useDefaultAppLogo';
import { READ_TIME_LIMIT } from 'lib/http';
import { styled } from 'lib/styling';
import { neutral } from 'lib/theme/themed';
import { type ReactNode, useId, useRef, useState } from 'react';
import { ImageCropSelector, type ImageCropSelectorProps } from './ImageCropSelector';

interface ImageCropSelectorWithPreviewProps
  extends Pick<
    ImageCropSelectorProps,
    'width' | 'height' | 'buttonText' | 'accept' | 'allowSmallerSizes'
  > {
  label: ReactNode;
  infoText?: ReactNode;
  defaultUrl?: string | null;
  /** The preview is this many times smaller than the required size. */
  scale?: number;
  rounded?: boolean;
  /** Which default image the reset button shows. */
  type: 'icon' | 'logo';
  onChange: (file: File, url: string) => void;
}

/** An image of the server as a file, to be saved like a picked one. */
async function fetchImage(url: string) {
  const response = await fetch(url, { signal: AbortSignal.timeout(READ_TIME_LIMIT) });
  if (!response.ok) throw new Error(`The image answered with status ${response.status}`);
  const data = await response.blob();
  return new File([data], url.split('/').at(-1) ?? '', { type: data.type });
}

/** A labelled `ImageCropSelector` that shows the current image. */
export function ImageCropSelectorWithPreview({
  label,
  infoText,
  defaultUrl,
  scale = 1,
  rounded,
  type,
  onChange,
  ...selector
}: ImageCropSelectorWithPreviewProps) {
  const { translate } = useTranslation();
  const labelId = useId();
  const [url, setUrl] = useState(defaultUrl);
  // The file is reported right after its URL, before the state has updated.
  const pickedUrl = useRef('');
  const { icon } = useDefaultAppIcon();
  const { logo } = useDefaultAppLogo();
  const { enqueueError } = useErrorSnackbar();

  const reset = useSingleFlight(async () => {
    const original = { icon, logo }[type];
    if (!original) return;
    try {
      onChange(await fetchImage(original), original);
      setUrl(original);
    } catch {
      enqueueError(translate('image_not_loaded'));
    }
  });

  const { width, height } = selector;
  const size =
    width && height ? { width: width / scale, height: height / scale } : { width: '100%' };
  return (
    <Column role="group" aria-labelledby={labelId}>
      <Row>
        <Label id={labelId}>{label}</Label>
        <Tooltip
          describeChild
          title={<Translate id="reset_image_tool_tip" extraProps={{ type }} />}
        >
          <Action
            secondary
            rightIcon={faUndo}
            text={<Translate id="revert_to_original" />}
            onClick={reset}
          />
        </Tooltip>
      </Row>
      <Row>
        {url && (
          <PreviewBox>
            <Preview
              src={url}
              alt={translate(type === 'icon' ? 'icon' : 'branding_welcome_banner_label')}
              rounded={rounded}
              style={size}
            />
          </PreviewBox>
        )}
        <ImageCropSelector
          {...selector}
          onUrlChange={(picked) => {
            pickedUrl.current = picked;
            setUrl(picked);
          }}
          onFileChange={(file) => onChange(file, pickedUrl.current)}
        />
      </Row>
      {infoText && <Label>{infoText}</Label>}
    </Column>
  );
}

const Column = styled.div`
  display: grid;
  gap: 0.75rem;
`;

const Row = styled.div`
  display: flex;
  flex-wrap: wrap;
  align-items: center;
  justify-content: space-between;
  gap: 0.5rem 1rem;
`;

const PreviewBox = styled.div`
  flex: 1 1 8rem;
`;

const Preview = styled.img<{ rounded?: boolean }>`
  display: block;
  box-sizing: border-box;
  border: 2px solid ${neutral(100)};
  border-radius: ${({ rounded }) => (rounded ? '50%' : '0.375rem')};
  object-fit: cover;
`;
