export { default as TitleDescriptionTooltip } from './TitleDescriptionTooltip';
export { default as Tooltip } from './Tooltip';
