import { HiddenHeading } from 'app/_components/HiddenHeading';
import { lazy } from 'app/_helpers/lazy';
import { MissingScript } from 'lib/components/MissingScript';
import { useAppSettings } from 'lib/ui';
import type { ComponentType } from 'react';

/** `lazy` for a whole screen, which gives the page its heading even while it is missing. */
export const lazyScreen = <Props extends object>(
  load: () => Promise<{ default: ComponentType<Props> }>,
) =>
  lazy(load, (_, state) => (
    <>
      <Heading />
      <MissingScript {...state} />
    </>
  ));

const Heading = () => <HiddenHeading>{useAppSettings().app_name}</HiddenHeading>;
