import type { Pictures } from '../../tools/pictures'
import { icon } from '../art/icons'
import { entrancePicture, entrances } from '../entrances'
import { handbook, handbookPicture } from '../handbook'

export default Object.fromEntries([
  ...Object.entries(entrances).map(([name, look]) => [entrancePicture(name), () => icon(look.icon, 60)]),
  ...Object.entries(handbook).map(([name, picture]) => [handbookPicture(name), () => icon(picture, 84)]),
]) satisfies Pictures
