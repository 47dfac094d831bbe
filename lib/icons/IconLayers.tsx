import { useId } from 'react';
import type { IconLayer, Pen, StyledIcon } from './iconStyle';

interface IconLayersProps {
  icon: StyledIcon;
  color?: string;
  /** Colour of the second layer of a two-tone icon. */
  secondaryColor?: string;
}

/** An icon's paths. Render them inside an `svg` with the icon's viewBox. */
export function IconLayers({ icon, color = 'currentColor', secondaryColor }: IconLayersProps) {
  const layers: IconLayer[] = icon.layers ?? [icon.icon[4]].flat().map((path) => ({ path }));
  return layers.map(({ path, pen, secondary }, index) => {
    const fill = secondary ? (secondaryColor ?? color) : color;
    const key = `${index}${path}`;
    return pen ? (
      <Contour key={key} path={path} pen={pen} fill={fill} />
    ) : (
      <path key={key} d={path} fill={fill} />
    );
  });
}

/** An inner stroke: the shape is filled, then masked to a band along its outline. */
function Contour({ path, pen, fill }: { path: string; pen: Pen; fill: string }) {
  const id = useId();
  const reach = pen.trim + pen.width;
  return (
    <>
      <mask id={id}>
        <path d={path} stroke="white" strokeWidth={2 * reach} />
        {/* A stroke wider than a small dot leaves a hole in its middle; a row of discs fills it. */}
        <path
          d={path}
          stroke="white"
          strokeWidth={2 * reach}
          strokeLinecap="round"
          strokeDasharray={`0 ${reach / 2}`}
          fill="none"
        />
        {pen.trim > 0 && <path d={path} stroke="black" strokeWidth={2 * pen.trim} fill="none" />}
      </mask>
      <path d={path} fill={fill} mask={`url(#${id})`} />
    </>
  );
}
