import { faFloppyDisk, faMagnifyingGlass } from '@fortawesome/free-solid-svg-icons';
import { Action, Actions } from 'app/_components/Modals/modalBodies/actions';
import { SavingToast } from 'app/_components/ToastNotifications/SavingToast';
import { useErrorSnackbar } from 'app/_components/ToastNotifications/useErrorSnackbar';
import { useSnackbar } from 'app/_components/ToastNotifications/useSnackbar';
import { useSingleFlight } from 'app/_helpers/hooks/useSingleFlight';
import { useFinishInputs } from 'app/_helpers/unsavedWork/pendingInputs';
import { Translate } from 'app/_translate';
import { useTranslation } from 'app/_translate/TranslationContext';
import { useSaveThemeSettings } from 'app/vantor/hooks/settings/mutations/useSaveThemeSettings';
import { useSettings } from 'lib/ui';
import { useBrandingPageContext } from './BrandingPageContext';
import { previewOf } from './workingColors';

/** Saves the colours and images, or shows the colours on every screen first. */
export function ActionButtons() {
  const { translate } = useTranslation();
  const { colors, isModified, keepColors, save: saveColors } = useBrandingPageContext();
  const { isPreview, setPreviewSettings, refetch } = useSettings();
  const { saveThemeSettings, loading } = useSaveThemeSettings();
  const { enqueueSnackbar } = useSnackbar();
  const { enqueueError } = useErrorSnackbar();
  const finishInputs = useFinishInputs();

  const save = useSingleFlight(async () => {
    const send: Parameters<typeof saveColors>[0] = async (latest, images) => {
      const { customNeutralPalette: neutralPalette, ...others } = latest;
      const result = await saveThemeSettings({ ...others, neutralPalette, ...images });
      if (result !== 'success') {
        enqueueError(result ?? translate('theme_not_saved'));
        // Takes the focus to a text that is no colour.
        finishInputs();
      }
      return result === 'success';
    };
    try {
      if (!(await saveColors(send))) return;
    } catch {
      enqueueError(translate('theme_not_saved'));
      return;
    }
    enqueueSnackbar(translate('theme_saved'));
    void refetch();
  });
  const preview = () => {
    setPreviewSettings(previewOf(colors));
    keepColors();
  };

  return (
    <Actions>
      {loading && <SavingToast message={translate('theme_saving')} />}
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
