/** A thistle over still water; both colours work on light and dark backgrounds. */
const MARK = `
  <g stroke-linecap="round" stroke-linejoin="round" fill="none" stroke-width="5">
    <path stroke="#D9703F" d="M32 26V7M25 26 14 12M39 26 50 12M28.5 25 23 8M35.5 25 41 8"/>
    <path stroke="#1E9AA3" d="M20 32c0 9 5 14 12 14s12-5 12-14c-8 4-16 4-24 0Z"/>
    <path stroke="#1E9AA3" d="M8 57c4-4 8-4 12 0s8 4 12 0 8-4 12 0 8 4 12 0"/>
  </g>`;

export const iconSVG = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 64 64" width="256" height="256">${MARK}
</svg>`;

/** The fixed text length keeps the name in place whatever font the viewer has. */
export const logoSVG = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 330 64" width="990" height="192">${MARK}
  <text x="74" y="43" textLength="250" lengthAdjust="spacingAndGlyphs" font-family="Assistant, Avenir Next, Segoe UI, Noto Sans, sans-serif" font-size="36" font-weight="700" fill="#1E9AA3">Tarn <tspan fill="#D9703F">&amp;</tspan> Thistle</text>
</svg>`;
