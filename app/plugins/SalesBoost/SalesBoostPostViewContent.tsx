/*
 * Renders a row of buttons that open the same sales page for one post, each with its own tab.
 */
import { faChartBar, faEnvelope } from '@fortawesome/free-regular-svg-icons';
import { faArrowUpRightFromSquare } from '@fortawesome/free-solid-svg-icons';
import { Translate } from 'app/_translate';
import { Button } from 'lib/components/Button';
import { styled } from 'lib/styling';
import { neutral } from 'lib/theme/themed';
import { useOpenSalesPage } from './useOpenSalesPage';

/**
 * The `id` is both the translation's key and React's, so it must be unique. The `tab` is appended
 * to the query as it stands and needs its leading ampersand: post 5 with the statistics gives
 * `post_id=5&tab=Stats`.
 */
const BUTTONS = [
  { id: 'preview', icon: faArrowUpRightFromSquare, tab: '' },
  { id: 'send_presentation', icon: faEnvelope, tab: '&tab=Send' },
  { id: 'view_stats', icon: faChartBar, tab: '&tab=Stats' },
] as const;

export default function SalesBoostPostViewContent({ postId }: { postId: number }) {
  // The page is chosen once here, so the buttons differ only in the query they pass.
  const open = useOpenSalesPage('pd_test_control');
  return (
    <Row data-no-print>
      {BUTTONS.map(({ id, icon, tab }) => (
        <Button
          key={id}
          text={<Translate id={id} />}
          rightIcon={icon}
          onClick={() => open(`post_id=${postId}${tab}`)}
        />
      ))}
    </Row>
  );
}

const Row = styled.div`
  display: flex;
  flex-wrap: wrap;
  gap: 0.5rem;
  margin: 0.5rem 0;
  padding: 0.5rem;
  border-radius: 0.375rem;
  background: ${neutral(50)};

  > button {
    flex: 1 1 auto;
    width: auto;
  }
`;
