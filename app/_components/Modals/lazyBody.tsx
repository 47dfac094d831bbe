import { lazyEntry } from 'app/_helpers/lazy';
import { Translate } from 'app/_translate';
import { MissingScript, type MissingScriptProps } from 'lib/components/MissingScript';
import { Button } from 'lib/ui';
import { useModal } from './ModalContext';

/** `lazyEntry` for a dialog's body. Not every dialog has a close button of its own. */
export const lazyBody = <Props extends object>(
  load: () => Promise<{ default: (props: Props) => void }>,
) => lazyEntry(load, (_, state) => <MissingBody {...state} />);

function MissingBody(state: MissingScriptProps) {
  const { closeModal } = useModal();
  return (
    <>
      <MissingScript {...state} />
      <Button quaternary center onClick={() => closeModal()}>
        <Translate id="close" />
      </Button>
    </>
  );
}
