import { picture } from '../../art/svg'
import { theme } from '../../theme'

export const soil = () =>
  picture(
    'farm soil',
    280,
    190,
    `<rect x="3" y="13" width="274" height="174" rx="34" fill="#5c3a1e" stroke="${theme.colours.night}" stroke-width="4"/>
    <rect x="5" y="5" width="270" height="166" rx="32" fill="#96602f"/>
    <path d="M30 48H250M30 88H250M30 128H250" stroke="#7a4a22" stroke-width="14" stroke-linecap="round"/>`,
  )

/** The water lies below its far bank. */
export const pond = () =>
  picture(
    'farm pond',
    270,
    84,
    `<ellipse cx="135" cy="44" rx="132" ry="38" fill="#3d8a3c"/>
    <ellipse cx="135" cy="46" rx="124" ry="34" fill="#2f74c9"/>
    <ellipse cx="135" cy="50" rx="118" ry="29" fill="#55a9f2"/>
    <path d="M60 40q14-6 28 0M150 62q16-7 32 0M188 38q12-5 24 0" fill="none" stroke="#fff" stroke-opacity=".6" stroke-width="4" stroke-linecap="round"/>`,
  )
