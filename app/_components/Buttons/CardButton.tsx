import { type PhraseId, useTranslate } from 'app/_translate';
import type { StyledIcon } from 'lib/icons/iconStyle';
import { Button } from 'lib/ui';
import type { ComponentProps } from 'react';

interface CardButtonProps
  extends Pick<ComponentProps<'button'>, 'ref' | 'autoFocus' | 'onClick' | 'aria-describedby'> {
  icon: StyledIcon;
  labelId: PhraseId;
  /** Stands out from the card's other buttons. */
  secondary?: boolean;
}

/** A button with only an icon, for the actions of a card. */
export function CardButton({ icon, labelId, secondary = false, ...button }: CardButtonProps) {
  const label = useTranslate({ id: labelId });
  return (
    <Button
      secondary={secondary}
      tertiary={!secondary}
      center
      width="2.5rem"
      rightIcon={icon}
      title={label}
      {...button}
    />
  );
}
