import { Checkbox, CheckboxVariant } from 'app/_components/FormElements/Checkbox';
import { LocalStorageKey, useLocalStorage } from 'app/_helpers/hooks/useLocalStorage';
import { useShouldUseBiometrics } from 'app/native/biometrics/useShouldUseBiometrics';
import { getBridge } from 'lib/bridge';
import { useEffect, useState } from 'react';

const typeToLabelMap: Partial<Record<string, string>> = { face: 'Face', finger: 'Touch' };

/** Whether the app asks for a face or fingerprint when it starts and resumes. */
export function BiometricsSettings() {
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

  const word = typeToLabelMap[type];
  const unusable = type ? 'Quick Auth not available' : 'Loading ...';
  const isOn = stored === 'true';
  return (
    <Checkbox
      inlineLabel
      padded
      marginTop
      variant={CheckboxVariant.switch}
      label={word ? `Use ${word} ID` : unusable}
      disabled={!word}
      checked={isOn}
      onChange={() => store(isOn ? 'false' : 'true')}
    />
  );
}
