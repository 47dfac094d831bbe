import { css, Global } from '@emotion/react';

/** What holds on every screen. */
export const GlobalStyle = () => (
  <Global
    styles={({ color }) => css`
      html,
      body {
        margin: 0;
        font-family: 'Assistant', sans-serif;
        font-style: normal;
        width: 100%;
        height: 100% !important;
      }
      p {
        margin: 0;
      }
      #app {
        height: 100%;
      }
      ::-webkit-scrollbar {
        width: 0.5rem;
        height: 0.5rem;
      }
      ::-webkit-scrollbar-track,
      ::-webkit-scrollbar-thumb {
        border-radius: 0.375rem;
      }
      ::-webkit-scrollbar-thumb {
        background: ${color.neutral[300]};
      }
      svg {
        box-sizing: content-box !important;
      }
      .tooltip-popper {
        z-index: 20000 !important;
      }
    `}
  />
);
