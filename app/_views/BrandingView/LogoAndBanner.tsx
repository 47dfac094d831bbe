import { ImageCropSelectorWithPreview } from 'app/_components/ImageCropSelector/ImageCropSelectorWithPreview';
import { Translate } from 'app/_translate';
import { ActionButtons } from './ActionButtons';
import { useBrandingPageContext } from './BrandingPageContext';
import { Panel } from './Panel';

function AppIconPicker() {
  const { appIcon, setAppIcon } = useBrandingPageContext();
  return (
    <ImageCropSelectorWithPreview
      allowSmallerSizes
      type="icon"
      accept="image/png"
      width={512}
      height={512}
      scale={4}
      label={<Translate id="branding_app_icon_label" />}
      buttonText={<Translate id="select_app_icon" />}
      infoText={<Translate id="branding_app_icon_help_text" />}
      defaultUrl={appIcon.url}
      onChange={(file, url) => setAppIcon({ file, url })}
    />
  );
}

function AppLogoPicker() {
  const { appBanner, setAppBanner } = useBrandingPageContext();
  return (
    <ImageCropSelectorWithPreview
      allowSmallerSizes
      type="logo"
      accept="image/*"
      height={100}
      label={<Translate id="branding_welcome_banner_label" />}
      buttonText={<Translate id="select_banner" />}
      infoText={<Translate id="branding_welcome_banner_help_text" />}
      defaultUrl={appBanner.url}
      onChange={(file, url) => setAppBanner({ file, url })}
    />
  );
}

/** Chosen images stay on this screen until they are saved. */
export const LogoAndBanner = () => (
  <Panel>
    <AppIconPicker />
    <AppLogoPicker />
    <ActionButtons />
  </Panel>
);
