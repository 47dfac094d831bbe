/*
 * Renders the print button with the first printer plugin's label, and leaves printing and the
 * loading state to `usePostPrinter`.
 */
import { faPrint } from '@fortawesome/free-solid-svg-icons';
import { Translate } from 'app/_translate';
import { PluginType } from 'app/vantor/hooks/plugins/query/PluginType';
import { usePlugins } from 'app/vantor/hooks/plugins/query/usePlugins';
import { styled } from 'lib/styling';
import { Button } from 'lib/ui';
import { type Printable, usePostPrinter } from './usePostPrinter';

/**
 * A cleared label counts as missing and gives the translated one. The button is marked
 * `data-no-print`, so it stays off the paper if it lies inside the printed element.
 */
export default function PostPrinterContent(printable: Printable) {
  const [plugin] = usePlugins({ type: PluginType.PostPrinter }).data;
  const { onPrint, loading } = usePostPrinter(printable);
  return (
    <PrintButton
      data-no-print
      tertiary
      padded
      leftIcon={faPrint}
      loading={loading}
      text={plugin?.typeSpecificProps?.buttonLabel || <Translate id="print_tour_sheet" />}
      onClick={onPrint}
    />
  );
}

const PrintButton = styled(Button)`
  justify-content: flex-start;
  padding-left: 0;
`;
