import type { Picture } from '#views'
import { fitted } from '../../art/fitted'
import { gradient, picture } from '../../art/svg'
import type { HeroLook } from '../../skeletons/heroes'
import { figureOf } from '../../skeletons/standing'

export const SKY = { width: 608, height: 400 }

/** The height of the bridge's back at a share of its width. */
export const archAt = (share: number): number => 372 - 520 * share * (1 - share)

export const FIGURE = { width: 110, height: 122 }

const looks = {
  herdsman: {
    head: 'king',
    build: 'slim',
    weapon: 'heart',
    colour: '#3f7fd8',
    skin: '#f0bb8a',
    boots: '#7a4a2c',
    extras: ['coneHat'],
  },
  weaver: {
    head: 'princess',
    build: 'robed',
    weapon: 'yarn',
    colour: '#ff8ac4',
    skin: '#ffd3bd',
    boots: '#c0579f',
    cape: '#ffd3ef',
  },
} satisfies Record<string, Omit<HeroLook, 'id'>>

/** Each looks at the other. */
export function lover(name: keyof typeof looks): Picture {
  const { width, height } = FIGURE
  const way = name === 'herdsman' ? 1 : -1
  const body = fitted(figureOf({ id: 0, ...looks[name] }, name), width, 1)
  return picture(
    `qixi-${name}`,
    width,
    height,
    `<g transform="translate(${width / 2} ${height}) scale(${way} 1)">${body}</g>`,
  )
}

/** The river of stars by night, and the arch of light that the magpies hold. */
export function magpieBridge(): Picture {
  const { width, height } = SKY
  const stars = Array.from(
    { length: 60 },
    (_, i) =>
      `<circle cx="${(i * 197) % width}" cy="${(i * i * 31) % 330}" r="${1 + (i % 3) * 0.6}" fill="#fff" opacity="${0.4 + (i % 4) * 0.15}"/>`,
  )
  const arch = 'M22 360Q304 136 586 360'
  return picture(
    'qixi-bridge',
    width,
    height,
    `<defs>${gradient('night', '#1b1650', '#4a2a8c', '#c0579f')}</defs>
    <rect width="${width}" height="${height}" rx="26" fill="url(#night)"/>${stars.join('')}
    <path d="${arch}" fill="none" stroke="#ffd3ef" stroke-width="44" opacity=".25"/>
    <path d="${arch}" fill="none" stroke="#fff0fa" stroke-width="12" opacity=".85"/>
    <rect x="2" y="2" width="${width - 4}" height="${height - 4}" rx="24" fill="none" stroke="#182348" stroke-width="4"/>`,
  )
}
