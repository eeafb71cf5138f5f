import type { Picture } from '#views'
import { heroAt } from '../skeletons/portrait'
import { place } from './icons'
import { picture } from './svg'

/** Three heroes who have much to tell each other. */
export function company(size: number): Picture {
  const heroes = [
    heroAt('wizard', -16, 110, 210),
    heroAt('elf', 206, 110, 210),
    place('speech-balloon', 140, 10, 130),
    heroAt('ninja', 80, 150, 240),
  ].join('')
  return picture(`company-${size}`, size, size, `<g transform="scale(${size / 400})">${heroes}</g>`)
}
