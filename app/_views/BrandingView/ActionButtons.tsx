import { faFloppyDisk, faMagnifyingGlass } from '@fortawesome/free-solid-svg-icons';
import { Action, Actions } from 'app/_components/Modals/modalBodies/actions';
import { SavingToast } from 'app/_components/ToastNotifications/SavingToast';
import { useErrorSnackbar } from 'app/_components/ToastNotifications/useErrorSnackbar';
import { useSnackbar } from 'app/_components/ToastNotifications/useSnackbar';
import { useSingleFlight } from 'app/_helpers/hooks/useSingleFlight';
import { Translate } from 'app/_translate';
import { useSaveThemeSettings } from 'app/vantor/hooks/settings/mutations/useSaveThemeSettings';
import { useSettings } from 'lib/ui';
import { useBrandingPageContext } from './BrandingPageContext';
import { previewOf } from './workingColors';

const FAILURE = 'Updating of the theme settings unsuccessful';

/** Saves the colours and images, or shows the colours on every screen first. */
export function ActionButtons() {
  const { colors, isModified, keepColors, save: saveColors } = useBrandingPageContext();
  const { isPreview, setPreviewSettings, refetch } = useSettings();
  const { saveThemeSettings, loading } = useSaveThemeSettings();
  const { enqueueSnackbar } = useSnackbar();
  const { enqueueError } = useErrorSnackbar();

  const save = useSingleFlight(async () => {
    const send: Parameters<typeof saveColors>[0] = async (latest, images) => {
      const { customNeutralPalette: neutralPalette, ...others } = latest;
      const result = await saveThemeSettings({ ...others, neutralPalette, ...images });
      if (result !== 'success') enqueueError(result ?? FAILURE);
      return result === 'success';
    };
    try {
      if (!(await saveColors(send))) return;
    } catch {
      enqueueError(FAILURE);
      return;
    }
    enqueueSnackbar('Theme settings successfully set. Applying changes...');
    void refetch();
  });
  const preview = () => {
    setPreviewSettings(previewOf(colors));
    keepColors();
  };

  return (
    <Actions>
      {loading && <SavingToast message="Updating theme settings..." />}
      <Action rightIcon={faFloppyDisk} text={<Translate id="save" />} onClick={save} />
      {isModified && (
        <Action
          secondary
          rightIcon={faMagnifyingGlass}
          text={<Translate id="preview" />}
          disabled={isPreview}
          onClick={preview}
        />
      )}
    </Actions>
  );
}
