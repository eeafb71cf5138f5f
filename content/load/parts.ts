import type { Picture } from '#views'
import { barFill, barGroove } from '../art/frames'
import { icon } from '../art/icons'
import { type Face, lengthOf, letters } from '../art/letters'
import { picture } from '../art/svg'
import { theme } from '../theme'

const { colours } = theme

/** Groove and filling of the loading bar, over the whole width of the stage. */
export const groove = (): Picture => barGroove(40)
export const bar = (): Picture => barFill('green', 40)

/** Stands before the hints, which change. */
export const hintMark = (): Picture => icon('light-bulb', 32)

const line = (path: string, fill: string) =>
  `<path d="${path}" fill="none" stroke="${colours.nightDeep}" stroke-width="5" stroke-linejoin="round"/><path d="${path}" fill="${fill}"/>`

/** A shadow behind both lines above the bar, without an edge of its own. */
export const strip = (): Picture =>
  picture(
    'load-strip',
    640,
    92,
    `<defs><radialGradient id="strip"><stop offset="0" stop-color="${colours.nightDeep}" stop-opacity=".75"/><stop offset=".6" stop-color="${colours.nightDeep}" stop-opacity=".5"/><stop offset="1" stop-color="${colours.nightDeep}" stop-opacity="0"/></radialGradient></defs><rect width="640" height="92" fill="url(#strip)"/>`,
  )

/** What to do when loading takes too long; the gold words are where the player taps. */
function clearLine(face: Face, question: string, answer: string): Picture {
  const [left, size, gold] = [201, 21, theme.tints.gold[0]]
  const before = letters(question, left - 6 - lengthOf(question, size, face), 28, size, { face })
  const words = letters(answer, left, 28, size, { face })
  const underline = `<path d="M${left} 34h${lengthOf(answer, size, face)}" stroke="${gold}" stroke-width="2.5" stroke-linecap="round"/>`
  return picture(`load-clear-hint-${face}`, 436, 42, line(before, '#fff') + line(words, gold) + underline)
}

export const clearHint = (): Picture => clearLine('chinese', '加载太久？请点这里', '清除缓存')
export const clearHintEnglish = (): Picture => clearLine('latin', 'Taking too long?', 'Reload')

/** The notice on healthy play that every game shows while it starts. */
function notice(face: Face, ...lines: string[]): Picture {
  const body = lines.map((text, i) =>
    line(letters(text, 253.5, 24 + i * 28, 18, { face, middle: true }), '#d5def5'),
  )
  return picture(`load-health-${face}`, 507, 64, body.join(''))
}

export const healthNotice = (): Picture =>
  notice(
    'chinese',
    '抵制不良游戏，拒绝盗版游戏。注意自我保护，谨防受骗上当。',
    '适度游戏益脑，沉迷游戏伤身。合理安排时间，享受健康生活。',
  )

export const healthNoticeEnglish = (): Picture =>
  notice('latin', 'Play in moderation, take breaks', 'and never share your password.')
