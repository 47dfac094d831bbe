import { Translate } from 'app/_translate';
import { useTranslation } from 'app/_translate/TranslationContext';
import { NativeAppVersionManagement } from 'app/native/NativeAppVersionManagement';
import { isNative } from 'lib/bridge';
import { styled } from 'lib/styling';
import { ErrorBanner } from 'lib/ui';
import { TopLabel } from '../TopLabel';
import { BiometricsSettings } from './BiometricsSettings';

/** The tab for the settings that are stored on the device. */
export default function MobileSettings() {
  const { translate } = useTranslation();
  return (
    <>
      <TopLabel label={<Translate id="mobile_settings" />} />
      <Padded>
        {isNative() ? (
          <>
            <NativeAppVersionManagement />
            <BiometricsSettings />
          </>
        ) : (
          <ErrorBanner error={{ message: translate('mobile_settings_unavailable') }} />
        )}
      </Padded>
    </>
  );
}

const Padded = styled.div`
  padding: 0.5rem;
`;
