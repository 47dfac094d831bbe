import { faChevronRight } from '@fortawesome/free-solid-svg-icons';
import { history } from 'app/_helpers/history';
import { Translate } from 'app/_translate';
import { routes } from 'app/navigation/routes';
import { T6 } from 'lib/styling';
import { Action, Actions } from './actions';

interface GroupSyncProps {
  /** The directory sync that fills the group. */
  syncSettingId?: number;
}

/** Leads to the tab where directory syncs are run. */
export default function GroupSyncModalBody({ syncSettingId }: GroupSyncProps) {
  const open = () =>
    history.push(`${routes.memberManagement}?syncSettingId=${syncSettingId ?? ''}#external-sync`);
  return (
    <>
      <T6>
        <Translate id="syncs_are_managed_on_the_external_sync_page" />
      </T6>
      <Actions>
        <Action rightIcon={faChevronRight} onClick={open} text={<Translate id="take_me_there" />} />
      </Actions>
    </>
  );
}
