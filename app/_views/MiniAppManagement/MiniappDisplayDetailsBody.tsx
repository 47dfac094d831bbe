/*
 * Edits how a mini app is presented: its name, its icon and the kind of screen it opens in.
 * useEditedMiniApp holds the fields and runs the save; the helpers here tell it how to read them
 * from a record, which part is storable and how to send them. The icon is one field that holds
 * either a picked file or an address, so each input replaces it whole and the preview draws
 * whichever is there.
 */
import { ClearableInput } from 'app/_components/FormElements/ClearableInput';
import { DebouncedClearableInput } from 'app/_components/FormElements/DebouncedClearableInput';
import { HorizontalLine } from 'app/_components/FormElements/HorizontalLine';
import { Select } from 'app/_components/FormElements/Select';
import { useErrorSnackbar } from 'app/_components/ToastNotifications/useErrorSnackbar';
import { Translate } from 'app/_translate';
import { useUpdateDisplayDetails } from 'app/vantor/hooks/miniApps/mutations/useUpdateDisplayDetails';
import type { MiniApp } from 'app/vantor/hooks/miniApps/query/useMiniApps';
import { ScreenType } from 'app/vantor/hooks/plugins/query/MenuLinkOptions';
import { useMissingImage } from 'lib/components/useMissingImage';
import { styled } from 'lib/styling';
import { useEffect, useState } from 'react';
import { DialogButtons, Scroller } from './dialogParts';
import { FilePicker } from './FilePicker';
import { displayOf } from './miniAppRecord';
import { type MiniAppDialogProps, useEditedMiniApp } from './useEditedMiniApp';

interface Display {
  name: string;
  /** An uploaded picture, or the URL of one; empty for none. */
  icon: { url: string; file?: File };
  screenType: ScreenType;
}

const iconOptions = [
  { value: 'upload', label: <Translate id="upload_image" /> },
  { value: 'link', label: <Translate id="set_icon_url" /> },
];
/**
 * The select's onChange looks its value up in this list, which turns a plain value back into a
 * ScreenType. A value that isn't listed keeps the current choice.
 */
const screenTypes = [ScreenType.wide, ScreenType.modal, ScreenType.external];
const miniAppViewOptions = screenTypes.map((value) => ({ value, label: <Translate id={value} /> }));

/**
 * Used for the record the dialog opened with and again for the one fetched on refresh. A saved
 * screen type that is missing or unknown arrives as undefined and becomes wide.
 */
const fieldsOf = (app: MiniApp): Display => {
  const { savedName, savedIcon, savedScreenType = ScreenType.wide } = displayOf(app);
  return { name: savedName, icon: { url: savedIcon }, screenType: savedScreenType };
};

/**
 * A File doesn't survive being written as JSON, so the storable form keeps the address alone. For
 * a picked picture, { url: '', file } becomes { url: '' }, and nothing of the picture remains in
 * it.
 */
const withoutFile = ({ icon: { url }, ...display }: Display): Display => ({
  ...display,
  icon: { url },
});

/** Sets a mini app's name and icon, and how it opens. */
export default function MiniappDisplayDetailsBody(props: MiniAppDialogProps) {
  const { enqueueMessageOf } = useErrorSnackbar();
  const { updateDisplayDetails } = useUpdateDisplayDetails(enqueueMessageOf);
  const { fields, edit, isSaving, save } = useEditedMiniApp({
    ...props,
    name: 'display',
    fieldsOf,
    storable: withoutFile,
    // An undefined result counts as a failed request. It is turned into false, the value on which
    // useEditedMiniApp skips onSuccess and leaves the dialog open.
    send: async ({ accountId, miniAppId: miniappId }, { icon, ...display }) => {
      const details = { accountId, miniappId, ...display, iconUrl: icon.url, iconFile: icon.file };
      return (await updateDisplayDetails(details)) !== undefined;
    },
  });
  const { name, icon, screenType } = fields;
  // Chooses only which icon input is shown. Switching it leaves the icon itself alone until a file
  // is picked or an address typed, and it isn't among the fields that are saved.
  const [iconSource, setIconSource] = useState('upload');
  return (
    <>
      <Scroller>
        <ClearableInput
          label={<Translate id="name" />}
          value={name}
          onInputChange={(text) => edit({ name: text })}
        />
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
              accept="image/*"
              onPick={(file) => edit({ icon: { url: '', file } })}
            />
          ) : (
            <DebouncedClearableInput
              label={<Translate id="icon_url" />}
              value={icon.url}
              onChange={(url) => edit({ icon: { url } })}
            />
          )}
        </IconRow>
        <HorizontalLine />
        <Select
          label={<Translate id="open_miniapp_in" />}
          options={miniAppViewOptions}
          value={screenType}
          onChange={({ target }) =>
            edit({ screenType: screenTypes.find((type) => type === target.value) ?? screenType })
          }
        />
      </Scroller>
      <DialogButtons
        onClose={props.closeModal}
        isIncomplete={!name}
        loading={isSaving}
        onConfirm={save}
      />
    </>
  );
}

/**
 * Draws the picked file if there is one, otherwise the address. The frame stays, empty, when there
 * is no icon or the image fails to load.
 */
function Preview({ url, file }: { url: string; file?: File }) {
  const [fileUrl, setFileUrl] = useState('');
  // An object URL keeps its file in memory until it is revoked, so the cleanup revokes it when the
  // file changes or the preview unmounts. Clearing the state as well keeps a revoked address from
  // being drawn.
  useEffect(() => {
    if (!file) return;
    const created = URL.createObjectURL(file);
    setFileUrl(created);
    return () => {
      setFileUrl('');
      URL.revokeObjectURL(created);
    };
  }, [file]);
  // On the first render after a pick the effect hasn't run yet, so fileUrl is still empty and no
  // img is drawn.
  const src = file ? fileUrl : url;
  const { isMissing, onError } = useMissingImage(src);
  return <Frame>{src && !isMissing && <img key={src} src={src} alt="" onError={onError} />}</Frame>;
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
