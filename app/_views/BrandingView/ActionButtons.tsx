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

/** Saves the colours and images, or shows the colours on every screen first. */
export function ActionButtons() {
  const { colors, appIcon, appBanner, isModified, keepColors } = useBrandingPageContext();
  const { isPreview, setPreviewSettings, refetch } = useSettings();
  const { saveThemeSettings, loading } = useSaveThemeSettings();
  const { enqueueSnackbar } = useSnackbar();
  const { enqueueError } = useErrorSnackbar();

  const save = useSingleFlight(async () => {
    const { customNeutralPalette: neutralPalette, ...others } = colors;
    const result = await saveThemeSettings({
      ...others,
      neutralPalette,
      appIconFile: appIcon.file,
      appLogoFile: appBanner.file,
    });
    if (result !== 'success') {
      enqueueError(result ?? 'Updating of the theme settings unsuccessful');
      return;
    }
    keepColors();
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
