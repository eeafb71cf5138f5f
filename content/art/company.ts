import type { Picture } from '#views'
import { place } from './icons'
import { picture } from './svg'

/** Three heroes who have much to tell each other. */
export function company(size: number): Picture {
  const heroes = [
    place('man-mage', 0, 110, 200),
    place('woman-elf', 200, 110, 200),
    place('speech-balloon', 140, 10, 130),
    place('ninja', 85, 150, 230),
  ].join('')
  return picture(`company-${size}`, size, size, `<g transform="scale(${size / 400})">${heroes}</g>`)
}
