/*
 * Draws the card of one mini app from its list record: cover, name, framework, progress and id,
 * above a footer that folds open. The open state lives here and goes to both Footer and
 * FooterActions, which fetches the detailed record when it turns true. The summary therefore
 * depends on the list, and refetchList is passed down so that actions can refresh it.
 */
import { ProgressBar } from 'app/_components/elements/ProgressBar';
import { Translate } from 'app/_translate';
import { useTranslation } from 'app/_translate/TranslationContext';
import { Cover } from 'app/_views/ListViews/ListItems/Base/Cover';
import { CoverIconType } from 'app/_views/ListViews/ListItems/Base/CoverIconType';
import type { MiniApp as MiniAppRecord } from 'app/vantor/hooks/miniApps/query/useMiniApps';
import { styled, T5, T6 } from 'lib/styling';
import { useState } from 'react';
import { Footer } from '../ListViews/ListItems/Base/Footer/Footer';
import { FooterActions } from './FooterActions';
import { displayOf } from './miniAppRecord';

const COVER_SIZE = 80;
/**
 * Maps a framework type to its phrase id. The keys are the same type values that the create dialog
 * offers.
 */
const frameworks = { php: 'php_brivell', zip_frontend: 'sketch_upload' } as const;

interface MiniAppProps {
  app: MiniAppRecord;
  refetchList: () => Promise<unknown>;
}

/** A mini app's state, over a panel with what can be done with it. */
export function MiniApp({ app, refetchList }: MiniAppProps) {
  const { translate } = useTranslation();
  // Each card has its own state, so several can be open at once.
  const [opened, setOpened] = useState(false);
  const { id, name, type, status, progress } = app;
  // Type 'php' is translated through 'php_brivell'; a type without an entry, say 'other', is shown
  // as it is. The cast merely satisfies the compiler, and 'zip_frontend' is looked up correctly
  // too.
  const framework = type in frameworks ? translate(frameworks[type as 'php']) : type;
  return (
    <Card>
      <Summary>
        <Cover
          coverUrl={displayOf(app).savedIcon || null}
          type={CoverIconType.miniApp}
          size={COVER_SIZE}
        />
        <Texts>
          <Name title={name}>{name}</Name>
          <T6>
            <Translate id="smart_base_framework" extraProps={{ framework }} />
          </T6>
          <ProgressBar
            completed={progress?.completed}
            total={progress?.total}
            label={<Translate id="smart_miniapp_status" extraProps={{ status }} />}
          />
        </Texts>
        <T6>{id}</T6>
      </Summary>
      <Footer
        opened={opened}
        onClick={() => setOpened(!opened)}
        showLabel={<Translate id="show_miniapp_details_and_actions" />}
        hideLabel={<Translate id="hide_miniapp_details_and_actions" />}
      >
        <FooterActions opened={opened} miniAppId={id} refetchList={refetchList} />
      </Footer>
    </Card>
  );
}

const Card = styled.section`
  margin-bottom: 0.75rem;
  overflow: hidden;
  border: 0.125rem solid ${({ theme }) => theme.color.neutral[200]};
  border-radius: 0.375rem;
  color: ${({ theme }) => theme.color.neutral[600]};
`;

const Summary = styled.div`
  display: flex;
  gap: 0.75rem;
  padding: 0.75rem;
`;

/**
 * Without min-width 0 a flex item doesn't shrink below its content, so a long name would push the
 * id out instead of being cut off.
 */
const Texts = styled.div`
  flex: 1;
  min-width: 0;
`;

/**
 * Cuts long names to one line; the title attribute on the element still gives the full text.
 */
const Name = styled(T5.withComponent('h3'))`
  margin: 0;
  overflow: hidden;
  text-overflow: ellipsis;
  white-space: nowrap;
`;
