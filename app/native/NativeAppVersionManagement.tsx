import { faSync } from '@fortawesome/free-solid-svg-icons';
import FormControlLabel from '@mui/material/FormControlLabel';
import Switch from '@mui/material/Switch';
import { LocalStorageKey, useLocalStorage } from 'app/_helpers/hooks/useLocalStorage';
import { Translate } from 'app/_translate';
import { styled } from 'lib/styling';
import { Button } from 'lib/ui';
import { useAppVersion } from './useAppVersion';
import { useManualUpdate } from './useManualUpdate';

/** What version of the app runs, with the ways to bring it up to date. */
export function NativeAppVersionManagement() {
  const { label, updateIsAvailable } = useAppVersion();
  const update = useManualUpdate();
  const [autoUpdate, setAutoUpdate] = useLocalStorage(LocalStorageKey.autoUpdate, 'true');
  const isAutomatic = autoUpdate === 'true';

  return (
    <>
      <Button
        withBorder
        tertiary
        padded
        rightIcon={updateIsAvailable ? faSync : null}
        onClick={() => update(updateIsAvailable)}
      >
        <span>
          <Translate id="app_version" /> {label}
          {updateIsAvailable && (
            <>
              {' ('}
              <Translate id="updates_available" defaultText="Updates available" />)
            </>
          )}
        </span>
      </Button>
      <Row
        label="Auto update"
        labelPlacement="start"
        control={
          <Switch
            checked={isAutomatic}
            onChange={() => setAutoUpdate(isAutomatic ? 'false' : 'true')}
          />
        }
      />
    </>
  );
}

const Row = styled(FormControlLabel)`
  justify-content: space-between;
  width: 100%;
  margin: 0;
  padding-left: 0.5rem;
  box-sizing: border-box;
  & .MuiFormControlLabel-label {
    font-weight: 600;
    font-size: 0.875rem;
    color: ${({ theme }) => theme.color.neutral[600]};
  }
  & .Mui-checked {
    color: ${({ theme }) => theme.color.primary};
  }
  & .Mui-checked + .MuiSwitch-track {
    background: ${({ theme }) => theme.color.primary};
  }
`;
