/*
 * Arranges upload and reset controls that the caller passes in as finished nodes, so no upload
 * logic lives here. The upload pair fills the first row, with a size hint under each control. The
 * reset pair gets a second row if at least one of its nodes is truthy.
 */
import { Translate } from 'app/_translate';
import { styled, T7 } from 'lib/styling';
import { neutral } from 'lib/theme/themed';
import type { ReactNode } from 'react';

interface EditImagesButtonsProps {
  uploadIconComponent: ReactNode;
  uploadCoverComponent: ReactNode;
  /**
   * Pass undefined when there is nothing to reset: an element that renders nothing is still truthy
   * and would leave an empty cell. A lone reset control widens up to the cell's maximum width.
   */
  resetIconComponent?: ReactNode;
  resetCoverComponent?: ReactNode;
}

/** Lays out the actions for a cover and its icon, with the recommended image sizes. */
export function EditImagesButtons({
  uploadIconComponent,
  uploadCoverComponent,
  resetIconComponent,
  resetCoverComponent,
}: EditImagesButtonsProps) {
  return (
    <div>
      <Row>
        <Cell>
          {uploadIconComponent}
          <Hint>
            256 x 256 <Translate id="recommended" />
          </Hint>
        </Cell>
        <Cell>
          {uploadCoverComponent}
          <Hint>
            1200 x 260 <Translate id="recommended" />
          </Hint>
        </Cell>
      </Row>
      {(resetIconComponent || resetCoverComponent) && (
        <Row>
          {resetIconComponent && <Cell>{resetIconComponent}</Cell>}
          {resetCoverComponent && <Cell>{resetCoverComponent}</Cell>}
        </Row>
      )}
    </div>
  );
}

const Row = styled.div`
  display: flex;
  flex-wrap: wrap;
  gap: 0.5rem;
  margin-bottom: 0.5rem;
`;

/** Equal widths, so that the two rows line up. */
const Cell = styled.div`
  flex: 1 1 0;
  min-width: fit-content;
  max-width: 16rem;

  @media ${({ theme }) => theme.mediaBreakpoints.mobile} {
    max-width: none;
  }
`;

const Hint = styled(T7)`
  display: block;
  margin: 0.25rem 0.25rem 0;
  color: ${neutral(600)};
`;
