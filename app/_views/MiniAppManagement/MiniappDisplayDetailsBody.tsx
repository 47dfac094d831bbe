import { ClearableInput } from 'app/_components/FormElements/ClearableInput';
import { DebouncedClearableInput } from 'app/_components/FormElements/DebouncedClearableInput';
import { HorizontalLine } from 'app/_components/FormElements/HorizontalLine';
import { Select } from 'app/_components/FormElements/Select';
import { useErrorToast } from 'app/_components/ToastNotifications/useErrorToast';
import { useSingleFlight } from 'app/_helpers/hooks/useSingleFlight';
import { Translate } from 'app/_translate';
import { useUpdateDisplayDetails } from 'app/vantor/hooks/miniApps/mutations/useUpdateDisplayDetails';
import { ScreenType } from 'app/vantor/hooks/plugins/query/MenuLinkOptions';
import { styled } from 'lib/styling';
import { useEffect, useState } from 'react';
import { DialogButtons, Scroller } from './dialogParts';
import { FilePicker } from './FilePicker';

interface MiniappDisplayDetailsBodyProps {
  accountId: number;
  miniappId: number;
  savedName: string;
  /** The icon's URL; empty for none. */
  savedIcon: string;
  savedScreenType?: ScreenType;
  /** Resolves to whether the dialog is done. */
  onSuccess: () => Promise<boolean>;
  closeModal: () => void;
}

const iconOptions = [
  { value: 'upload', label: <Translate id="upload_image" /> },
  { value: 'link', label: <Translate id="set_icon_url" /> },
];
const screenTypes = [ScreenType.wide, ScreenType.modal, ScreenType.external];
const miniAppViewOptions = screenTypes.map((value) => ({ value, label: <Translate id={value} /> }));

/** Sets a mini app's name and icon, and how it opens. */
export default function MiniappDisplayDetailsBody({
  accountId,
  miniappId,
  savedName,
  savedIcon,
  savedScreenType = ScreenType.wide,
  onSuccess,
  closeModal,
}: MiniappDisplayDetailsBodyProps) {
  const [name, setName] = useState(savedName);
  const [iconSource, setIconSource] = useState('upload');
  /** An uploaded picture, or the URL of one: the last that was chosen. */
  const [icon, setIcon] = useState<{ url: string; file?: File }>({ url: savedIcon });
  const [screenType, setScreenType] = useState<ScreenType>(savedScreenType);
  const { updateDisplayDetails, loading, error } = useUpdateDisplayDetails();
  useErrorToast(error);

  const save = useSingleFlight(async () => {
    const { url: iconUrl, file: iconFile } = icon;
    const details = { accountId, miniappId, name, iconUrl, iconFile, screenType };
    if ((await updateDisplayDetails(details)) === undefined) return;
    if (await onSuccess()) closeModal();
  });
  return (
    <>
      <Scroller>
        <ClearableInput label={<Translate id="name" />} value={name} onInputChange={setName} />
        <Select
          padded
          label={<Translate id="mminiapp_icon_type" />}
          options={iconOptions}
          value={iconSource}
          onChange={({ target }) => setIconSource(String(target.value))}
        />
        <HorizontalLine />
        <IconRow>
          <Preview {...icon} />
          {iconSource === 'upload' ? (
            <FilePicker
              text={<Translate id="upload_image" />}
              onPick={(file) => setIcon({ url: '', file })}
            />
          ) : (
            <DebouncedClearableInput
              label={<Translate id="icon_url" />}
              value={icon.url}
              onChange={(url) => setIcon({ url })}
            />
          )}
        </IconRow>
        <HorizontalLine />
        <Select
          label={<Translate id="open_miniapp_in" />}
          options={miniAppViewOptions}
          value={screenType}
          onChange={({ target }) =>
            setScreenType(screenTypes.find((type) => type === target.value) ?? screenType)
          }
        />
      </Scroller>
      <DialogButtons onClose={closeModal} isIncomplete={!name} loading={loading} onConfirm={save} />
    </>
  );
}

function Preview({ url, file }: { url: string; file?: File }) {
  const [fileUrl, setFileUrl] = useState('');
  useEffect(() => {
    if (!file) return;
    const created = URL.createObjectURL(file);
    setFileUrl(created);
    return () => {
      setFileUrl('');
      URL.revokeObjectURL(created);
    };
  }, [file]);
  const src = file ? fileUrl : url;
  const [brokenSrc, setBrokenSrc] = useState('');
  return (
    <Frame>
      {src && src !== brokenSrc && (
        <img key={src} src={src} alt="" onError={() => setBrokenSrc(src)} />
      )}
    </Frame>
  );
}

const IconRow = styled.div`
  display: flex;
  align-items: center;
  gap: 1rem;
`;

const Frame = styled.div`
  flex: none;
  width: 5rem;
  height: 5rem;
  overflow: hidden;
  border-radius: 0.375rem;
  background: ${({ theme }) => theme.color.neutral[100]};
  img {
    width: 100%;
    height: 100%;
    object-fit: cover;
  }
`;
