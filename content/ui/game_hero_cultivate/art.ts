import { picture } from '../../art/svg'

// Both are white, and wear the colour of the hero's quality.

/** Light that fades into the page below. */
export const stageLight = picture(
  'hero-stage-light',
  4,
  420,
  `<defs><linearGradient id="fade" x1="0" y1="0" x2="0" y2="1"><stop stop-color="#fff" stop-opacity=".95"/><stop offset=".62" stop-color="#fff" stop-opacity=".75"/><stop offset="1" stop-color="#fff" stop-opacity="0"/></linearGradient></defs><rect width="4" height="420" fill="url(#fade)"/>`,
)

/** A round stage for one. */
export const stage = picture(
  'hero-stage',
  280,
  92,
  `<path d="M6 36V54C6 100 274 100 274 54V36Z" fill="#8d8d9c"/>
  <ellipse cx="140" cy="38" rx="134" ry="36" fill="#e4e4ee"/>
  <ellipse cx="140" cy="38" rx="112" ry="28" fill="#fff"/>`,
)
