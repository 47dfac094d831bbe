/** A face in a viewfinder, as high as the text around it. */
export const FaceIdIcon = () => (
  <svg
    aria-hidden
    viewBox="0 0 30 30"
    height="1em"
    fill="none"
    stroke="currentColor"
    strokeWidth="2"
    strokeLinecap="round"
    strokeLinejoin="round"
  >
    <path d="M2 9V6a4 4 0 0 1 4-4h3M21 2h3a4 4 0 0 1 4 4v3M28 21v3a4 4 0 0 1-4 4h-3M9 28H6a4 4 0 0 1-4-4v-3" />
    <path d="M10 10.5v2.5M20 10.5v2.5M15.5 10.5v5a1.5 1.5 0 0 1-1.5 1.5h-.5" />
    <path d="M10.5 20c1.2 1.2 2.7 1.8 4.5 1.8s3.3-.6 4.5-1.8" />
  </svg>
);
