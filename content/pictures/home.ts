import type { Pictures } from '../../tools/building/pictures'
import { icon } from '../art/icons'
import { type Face, letters } from '../art/letters'
import { inside, picture } from '../art/svg'
import { entrancePicture, entrances } from '../entrances'
import { handbook, handbookPicture } from '../handbook'
import { functionPicture, newFunctions } from '../newFunctions'
import { whole } from '../skeletons/portrait'
import { theme } from '../theme'

/** A drawing with its name, for a light card. The Chinese face is too thin to stand beside bold text. */
function announced(drawing: string, name: string, face: Face = 'chinese') {
  const path = letters(name, 72, 134, 27, { face, middle: true })
  const { ink } = theme.colours
  const bolder = face === 'chinese' ? 0.9 : 0
  const words = `<path d="${path}" fill="${ink}" stroke="${ink}" stroke-width="${bolder}"/>`
  return picture(`function-${name}`, 144, 144, inside(whole(drawing, 96), 24, 4) + words)
}

export default Object.fromEntries([
  ...Object.entries(entrances).map(([name, look]) => [entrancePicture(name), () => whole(look.icon, 60)]),
  ...Object.entries(newFunctions).flatMap(([name, { drawing, ch, en }]) => {
    const address = functionPicture(name as keyof typeof newFunctions)
    return [
      [address, () => announced(drawing, ch)],
      [address.replace('__wordDynamics/', '__wordDynamics_en/'), () => announced(drawing, en, 'latin')],
    ]
  }),
  ...Object.entries(handbook).map(([name, picture]) => [handbookPicture(name), () => icon(picture, 84)]),
]) satisfies Pictures
