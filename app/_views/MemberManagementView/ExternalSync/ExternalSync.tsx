import { faPlus } from '@fortawesome/free-solid-svg-icons';
import { LoadFailure } from 'app/_components/LoadFailure';
import { useModal } from 'app/_components/Modals/ModalContext';
import { ModalType } from 'app/_components/Modals/ModalType';
import { NoItemsInList } from 'app/_components/NoItemsInList';
import { Refusal } from 'app/_components/Refusal';
import { useHistory } from 'app/_helpers/history';
import { useLocationSearchParams } from 'app/_helpers/hooks/useLocationSearchParams';
import type { PhraseId } from 'app/_translate';
import { useTranslation } from 'app/_translate/TranslationContext';
import { TabColumn } from 'app/_views/tabLayout';
import type { SyncSetting as Sync } from 'app/vantor/hooks/settings/query/ExternalSync';
import { useExternalSyncSettings } from 'app/vantor/hooks/settings/query/useExternalSyncSettings';
import { useGetMyUserAdminLevel } from 'app/vantor/hooks/user/useGetMyUserAdminLevel';
import { Icon } from 'lib/components/Icon';
import { Spinner } from 'lib/components/Spinner';
import { styled, T4, T5, T6 } from 'lib/styling';
import { type ReactNode, useEffect, useRef } from 'react';
import { AuthSetting } from './AuthSetting';
import { SyncSetting } from './SyncSetting';

/** Opens the sync that the URL's `syncSettingId` names, once per navigation to such a URL. */
function useOpenSyncFromUrl(syncs: Sync[]) {
  const { key } = useHistory().location;
  const { syncSettingId } = useLocationSearchParams().search;
  const { openModal } = useModal();
  const openedFor = useRef<string>(undefined);
  const setting =
    typeof syncSettingId === 'string'
      ? syncs.find(({ id }) => id === Number.parseInt(syncSettingId, 10))
      : undefined;
  useEffect(() => {
    if (!setting || openedFor.current === key) return;
    openedFor.current = key;
    openModal(ModalType.externalSync, { noPadding: true }, { setting });
  }, [setting, key, openModal]);
}

/** The organisation's directory syncs and sign-in servers, for application administrators. */
export default function ExternalSync() {
  const { translate } = useTranslation();
  const { isAppAdmin } = useGetMyUserAdminLevel();
  if (isAppAdmin) return <Connections />;
  return <Refusal>{translate('sync_contact_support')}</Refusal>;
}

/** Mounted for administrators only: the platform refuses the query to everybody else. */
function Connections() {
  const { translate } = useTranslation();
  const { data, loading, error, refetch } = useExternalSyncSettings();
  const authSettings = data.authSettings.filter(({ deleted }) => !deleted);
  const syncSettings = data.syncSettings.filter(({ deleted }) => !deleted);
  const { openModal } = useModal();
  useOpenSyncFromUrl(syncSettings);
  if (error) {
    return (
      <Page>
        <LoadFailure error={error} onRetry={refetch} />
      </Page>
    );
  }
  return (
    <Page>
      <Hint>{translate('sync_needs_authentication')}</Hint>
      <Section
        title={translate('sync_heading')}
        text={translate('sync_explanation')}
        addTitle={translate('sync_create')}
        onAdd={() => openModal(ModalType.externalSync, { noPadding: true })}
        loading={loading}
        emptyId={syncSettings.length === 0 && 'sync_none'}
      >
        {syncSettings.map((setting) => (
          <SyncSetting key={setting.id} setting={setting} />
        ))}
      </Section>
      <Section
        title={translate('authentication')}
        text={translate('authentication_explanation')}
        addTitle={translate('auth_server_create')}
        onAdd={() => openModal(ModalType.authServer, { noPadding: true }, {})}
        loading={loading}
        emptyId={authSettings.length === 0 && 'auth_server_none'}
      >
        {authSettings.map((setting) => (
          <AuthSetting key={setting.id} setting={setting} />
        ))}
      </Section>
    </Page>
  );
}

interface SectionProps {
  title: string;
  text: string;
  addTitle: string;
  onAdd: () => void;
  loading: boolean;
  /** Shown instead of the rows. */
  emptyId: PhraseId | false;
  children: ReactNode;
}

function Section({ title, text, addTitle, onAdd, loading, emptyId, children }: SectionProps) {
  const { isAppSupport } = useGetMyUserAdminLevel();
  return (
    <section aria-label={title}>
      <Header>
        <div>
          <SectionTitle>{title}</SectionTitle>
          <T6>{text}</T6>
        </div>
        {isAppSupport && <Icon icon={faPlus} title={addTitle} onClick={onAdd} />}
      </Header>
      {loading && <Spinner isRelative size={60} />}
      {!loading && (emptyId ? <NoItemsInList labelId={emptyId} /> : children)}
    </section>
  );
}

const Page = styled(TabColumn)`
  display: grid;
  grid-template-columns: minmax(0, 1fr);
  gap: 1.5rem;
`;

const Hint = styled(T5.withComponent('h2'))`
  margin: 0;
`;

const Header = styled.div`
  display: flex;
  align-items: center;
  justify-content: space-between;
  gap: 0.5rem;
  margin-bottom: 0.75rem;
`;

const SectionTitle = styled(T4.withComponent('h3'))`
  margin: 0;
`;
