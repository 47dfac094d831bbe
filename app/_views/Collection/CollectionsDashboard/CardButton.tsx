/*
 * Wraps the shared button as an icon-only one, with the translated label as its title; the ref,
 * autofocus and click handler are passed through to it.
 */
import { type PhraseId, useTranslate } from 'app/_translate';
import type { StyledIcon } from 'lib/icons/iconStyle';
import { Button } from 'lib/ui';
import type { ComponentProps } from 'react';

interface CardButtonProps extends Pick<ComponentProps<'button'>, 'ref' | 'autoFocus' | 'onClick'> {
  icon: StyledIcon;
  labelId: PhraseId;
}

export function CardButton({ icon, labelId, ...button }: CardButtonProps) {
  const label = useTranslate({ id: labelId });
  return <Button tertiary center width="2.5rem" rightIcon={icon} title={label} {...button} />;
}
