import type { Pictures } from '../../tools/pictures'
import { icon } from '../art/icons'
import { priceTag } from '../art/priceTag'
import { bargainLabel, bargains, saleDrawings, saleIcon } from '../saleIcons'

export default Object.fromEntries([
  ...saleDrawings.map(drawing => [
    saleIcon(drawing),
    () => icon(drawing, drawing.startsWith('pig') ? 280 : 96),
  ]),
  ...bargains.map(percent => [bargainLabel(percent), () => priceTag(`-${percent}%`)]),
]) satisfies Pictures
