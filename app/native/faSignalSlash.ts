import { faSignal, faSlash, type IconDefinition } from '@fortawesome/free-solid-svg-icons';

const [width, height, , , slash] = faSlash.icon;

/** A crossed-out signal, which the free set lacks. */
export const faSignalSlash: IconDefinition = {
  ...faSignal,
  icon: [width, height, [], '', [faSignal.icon[4], slash].flat()],
};
