import type { Picture } from '#views'
import { heroAt } from '../skeletons/portrait'
import { place } from './icons'
import { picture } from './svg'

/** Three heroes who have much to tell each other. */
export function company(size: number): Picture {
  const heroes = [
    heroAt('wizard', -24, 70, 210),
    heroAt('elf', 206, 84, 192),
    place('speech-balloon', 148, 0, 116),
    heroAt('ninja', 90, 186, 214),
  ].join('')
  return picture(`company-${size}`, size, size, `<g transform="scale(${size / 400})">${heroes}</g>`)
}
