/** A thistle over still water; both colours read on white and on dark grounds. */
const MARK = `
  <g stroke-linecap="round" stroke-linejoin="round" fill="none" stroke-width="5">
    <path stroke="#D9703F" d="M32 28V8M24 27 17 11M40 27 47 11M28 27 25 8M36 27 39 8"/>
    <path stroke="#1E9AA3" d="M20 31c0 10 5 16 12 16s12-6 12-16c-8 4-16 4-24 0Z"/>
    <path stroke="#1E9AA3" d="M10 55c5-4 9-4 14 0s10 4 15 0 10-4 15 0"/>
  </g>`;

export const iconSVG = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 64 64" width="256" height="256">${MARK}</svg>`;

export const logoSVG = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 360 64" width="720" height="128">${MARK}
  <text x="78" y="44" font-family="Assistant, Avenir Next, Segoe UI, sans-serif" font-size="37" font-weight="700" letter-spacing="-0.5" fill="#1E9AA3">Tarn <tspan fill="#D9703F">&amp;</tspan> Thistle</text>
</svg>`;
