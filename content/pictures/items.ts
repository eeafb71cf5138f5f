import type { Pictures } from '../../tools/building/pictures'
import { goods } from '../allGoods'
import { headFrame } from '../art/headFrames'
import { icon } from '../art/icons'
import { wordPictures } from '../art/titles'
import { headFrames, itemIcon, virtualGoods, virtualIcon } from '../items'
import { settings } from '../settings'
import { heroes } from '../skeletons/heroes'
import { portrait } from '../skeletons/portrait'
import { allQualities } from '../ui/theme/pages'
import { words } from '../words'

const SIZE = 128

const qualityFrames = ([1, 2, 3, 4, 5, 6] as const).map(quality => [
  settings[`player_head_quality_resource_url${quality}`].value,
  () => headFrame(allQualities[quality]),
])

/** Titles of the question box when it tells of an item. */
const boxTitles = [
  wordPictures(settings.viewalert_.value, words.common_tips_title),
  wordPictures(settings.viewalert_30.value, words.item_name_30),
  wordPictures(settings.viewalert_31.value, words.item_name_31),
  ...(['viewalert_34_', 'viewalert_34_1', 'viewalert_34_2', 'viewalert_34_3'] as const).map(name =>
    wordPictures(settings[name].value, words.item_name_34),
  ),
].flat()

export default Object.fromEntries([
  ...goods.map(({ id, drawing }) => [
    itemIcon(id),
    typeof drawing === 'string' ? () => icon(drawing, SIZE) : drawing,
  ]),
  ...virtualGoods.map(({ id, drawing }) => [virtualIcon(id), () => icon(drawing, SIZE)]),
  ...Object.values(heroes).map(look => [itemIcon(look.id), () => portrait(look)]),
  ...headFrames.map(({ id, drawing, quality = 0 }) => [
    itemIcon(id),
    () => headFrame(allQualities[quality], drawing),
  ]),
  ...qualityFrames,
  ...boxTitles,
  [settings.player_head_default_resource_url.value, () => headFrame('white')],
]) satisfies Pictures
