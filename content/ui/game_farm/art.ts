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
