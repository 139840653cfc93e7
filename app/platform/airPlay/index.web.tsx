/** Shows the place that the system's button takes. */
export const AirPlayButton = () => (
  <svg role="img" aria-label="AirPlay" width={44} height={44} viewBox="-10 -10 44 44" fill="white">
    <path d="M6 17H3V4h18v13h-3v2h5V2H1v17h5zM12 14l6 8H6z" />
  </svg>
);
