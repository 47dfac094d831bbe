/*
 * Renders a button that opens the presentation metrics for one room. The room's id goes into the
 * query as `loop_id`, so room 7 gives `loop_id=7`.
 */
import { faChartBar } from '@fortawesome/free-regular-svg-icons';
import { Translate } from 'app/_translate';
import { Button } from 'lib/components/Button';
import { useOpenSalesPage } from './useOpenSalesPage';

export default function SalesBoostRoomViewContent({ roomId }: { roomId: string }) {
  const open = useOpenSalesPage('metrics_presentations');
  return (
    <Button
      padded
      text={<Translate id="salesboost_analytics" />}
      rightIcon={faChartBar}
      onClick={() => open(`loop_id=${roomId}`)}
    />
  );
}
