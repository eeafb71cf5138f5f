import type { Pictures } from '../../tools/building/pictures'
import { icon } from '../art/icons'
import { packBox } from '../art/packBox'
import { newTag, priceTag } from '../art/priceTag'
import { bargainLabel, bargains, NEW, packPicture, packTints, saleDrawings, saleIcon } from '../saleIcons'

export default Object.fromEntries([
  ...saleDrawings.map(drawing => [
    saleIcon(drawing),
    () => icon(drawing, drawing.startsWith('pig') ? 280 : 96),
  ]),
  [NEW, newTag],
  ...packTints.map(tint => [packPicture(tint), () => packBox(tint)]),
  ...bargains.map(percent => [bargainLabel(percent), () => priceTag(`-${percent}%`)]),
]) satisfies Pictures
