import { Checkbox, CheckboxVariant } from 'app/_components/FormElements/Checkbox';
import { LocalStorageKey, useLocalStorage } from 'app/_helpers/hooks/useLocalStorage';
import type { PhraseId } from 'app/_translate';
import { useTranslation } from 'app/_translate/TranslationContext';
import { useShouldUseBiometrics } from 'app/native/biometrics/useShouldUseBiometrics';
import { getBridge } from 'lib/bridge';
import { useEffect, useState } from 'react';

const typeToLabelMap: Partial<Record<string, PhraseId>> = {
  face: 'biometrics_face',
  finger: 'biometrics_finger',
};

/** Whether the app asks for a face or fingerprint when it starts and resumes. */
export function BiometricsSettings() {
  const { translate } = useTranslation();
  const { shouldUseBiometrics } = useShouldUseBiometrics();
  const [stored, store] = useLocalStorage<string | null>(LocalStorageKey.biometricAuth, null);
  const [type, setType] = useState('');

  useEffect(() => {
    if (!shouldUseBiometrics) return;
    getBridge()
      ?.biometrics?.isAvailable({ allowBackup: true })
      .then(setType, (error) => console.log('Biometrics available error', error));
  }, [shouldUseBiometrics]);
  if (!shouldUseBiometrics) return null;

  const label = typeToLabelMap[type];
  const unusable = type ? 'biometrics_unavailable' : 'biometrics_loading';
  const isOn = stored === 'true';
  return (
    <Checkbox
      inlineLabel
      padded
      marginTop
      variant={CheckboxVariant.switch}
      label={translate(label ?? unusable)}
      disabled={!label}
      checked={isOn}
      onChange={() => store(isOn ? 'false' : 'true')}
    />
  );
}
