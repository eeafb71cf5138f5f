import type { Picture } from '#views'
import { gradient, lighter, picture } from '../../art/svg'
import { type Quality, theme } from '../../theme'

/** The colour of a hero's quality, which fades into the page below. */
export function stageLight(quality: Quality): Picture {
  const colour = theme.quality[quality]
  const fade = `<linearGradient id="fade" x1="0" y1="0" x2="0" y2="1"><stop stop-color="${colour}" stop-opacity=".95"/><stop offset=".62" stop-color="${colour}" stop-opacity=".75"/><stop offset="1" stop-color="${colour}" stop-opacity="0"/></linearGradient>`
  return picture(
    `hero-stage-light-${quality}`,
    4,
    420,
    `<defs>${fade}</defs><rect width="4" height="420" fill="url(#fade)"/>`,
  )
}

/** A round stage for one. */
export function stage(quality: Quality): Picture {
  const colour = theme.quality[quality]
  return picture(
    `hero-stage-${quality}`,
    280,
    92,
    `<defs>${gradient('top', lighter(colour, 0.75), lighter(colour, 0.35))}</defs>
    <path d="M6 36V54C6 100 274 100 274 54V36Z" fill="#0d1533" fill-opacity=".45"/>
    <ellipse cx="140" cy="38" rx="134" ry="36" fill="url(#top)"/>
    <ellipse cx="140" cy="38" rx="112" ry="28" fill="#fff" fill-opacity=".28"/>`,
  )
}
