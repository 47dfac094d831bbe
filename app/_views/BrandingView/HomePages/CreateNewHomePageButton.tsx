import { faPlus } from '@fortawesome/free-solid-svg-icons';
import { useModal } from 'app/_components/Modals/ModalContext';
import { ModalType } from 'app/_components/Modals/ModalType';
import { Action, Actions } from 'app/_components/Modals/modalBodies/actions';
import { escapeHTML } from 'app/_helpers/escapeHTML';
import { history } from 'app/_helpers/history';
import { uuid } from 'app/_helpers/uuid';
import { useTranslate } from 'app/_translate';
import { useTranslation } from 'app/_translate/TranslationContext';
import { routes } from 'app/navigation/routes';
import type { HomePageOptions } from 'app/vantor/hooks/plugins/query/HomePageOptions';
import { PluginType } from 'app/vantor/hooks/plugins/query/PluginType';
import type { ManagedPlugin } from 'app/vantor/hooks/plugins/query/useAllPlugins';
import { styled } from 'lib/styling';
import { useAppSettings } from 'lib/ui';
import { getDefaultDesignTemplate } from './getDefaultDesignTemplate';

type Counts = Record<'activeCount' | 'inactiveCount', number>;

function CreateNewHomepageWarningMessage({ activeCount, inactiveCount }: Counts) {
  const { translate } = useTranslation();
  const { closeModal } = useModal();
  const openManager = () => {
    closeModal();
    void history.push(`${routes.customPlugins}?q=${PluginType.HomePage}`);
  };
  return (
    <>
      <Line>
        {translate('home_pages_existing', {
          active: translate('home_pages_active', { smart_count: activeCount }),
          inactive: translate('home_pages_inactive', { smart_count: inactiveCount }),
        })}
      </Line>
      <Line>
        {translate('home_pages_listed_in')}{' '}
        <LinkButton type="button" onClick={openManager}>
          {translate('plugin_manager')}
        </LinkButton>
        .
      </Line>
      <Line>{translate('home_page_create_question')}</Line>
    </>
  );
}

function useHomePageTemplate() {
  const { app_logo, app_name } = useAppSettings();
  const headerText = useTranslate({
    id: 'home_welcome_header',
    extraProps: { appname: escapeHTML(app_name) },
  });
  const homeIntroParagraph = useTranslate({ id: 'home_intro_paragraph' });
  return (): HomePageOptions => {
    const designTemplate = getDefaultDesignTemplate({
      logoUrl: app_logo,
      headerText,
      homeIntroParagraph,
    });
    return {
      isNewDesign: true,
      background: {},
      content: [{ id: uuid(), type: 'builderContent', props: { designTemplate } }],
    };
  };
}

interface CreateNewHomePageProps {
  homePages: ManagedPlugin[];
  onCreated: (pluginId: number) => void;
}

/** Offers an empty page or the standard one to start from. */
export function CreateNewHomePageButton({ homePages, onCreated }: CreateNewHomePageProps) {
  const { translate } = useTranslation();
  const { openModal } = useModal();
  const getTemplate = useHomePageTemplate();
  const create = (defaultOptions: Partial<HomePageOptions>) =>
    openModal(ModalType.createPlugin, {}, { type: PluginType.HomePage, defaultOptions, onCreated });

  const ask = () => {
    const activeCount = homePages.filter(({ active }) => active).length;
    const inactiveCount = homePages.length - activeCount;
    openModal(
      ModalType.confirmAction,
      {},
      {
        message:
          activeCount && inactiveCount ? (
            <CreateNewHomepageWarningMessage
              activeCount={activeCount}
              inactiveCount={inactiveCount}
            />
          ) : (
            translate('home_page_start_question')
          ),
        confirmButtonText: translate('home_page_create_empty'),
        onConfirmed: () => create({ isNewDesign: true }),
        thirdButtonText: translate('home_page_create_from_template'),
        thirdAction: (close) => {
          close();
          create(getTemplate());
        },
      },
    );
  };
  return (
    <Actions style={{ margin: 0 }}>
      <Action rightIcon={faPlus} text={translate('home_page_create')} onClick={ask} />
    </Actions>
  );
}

const Line = styled.p`
  margin: 0 0 0.5rem;
`;

const LinkButton = styled.button`
  padding: 0;
  border: 0;
  background: none;
  color: inherit;
  font: inherit;
  text-decoration: underline;
  cursor: pointer;
`;
