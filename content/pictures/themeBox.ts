import type { Pictures } from '../../tools/building/pictures'
import { chestBody, chestLid, chestLooks } from '../art/chests'
import { place } from '../art/icons'
import { beamsOfLight, gradient, picture } from '../art/svg'
import { wordPictures } from '../art/titles'
import { ThemeBox, themePictures } from '../themeBox'

const royal = {
  sky: ['#8f45e0', '#3b2a8c'],
  chest: chestLooks.royal,
  around: place('sports-medal', 392, 110, 70) + place('sparkles', 576, 10, 56) + place('crown', 410, 20, 56),
} as const
const winter = {
  sky: ['#58b7f2', '#27509f'],
  chest: chestLooks.diamond,
  around:
    place('sports-medal', 392, 110, 70) + place('snowflake', 576, 10, 56) + place('snowman', 404, 14, 74),
} as const

function banner({ sky, chest, around }: typeof royal | typeof winter) {
  return picture(
    `theme-banner-${sky[0]}`,
    640,
    200,
    [
      `<defs>${gradient('sky', ...sky)}</defs><rect width="640" height="200" fill="url(#sky)"/>`,
      beamsOfLight(520, 110, 460),
      `<g transform="translate(520 176) scale(.9) rotate(6)">${chestBody(chest)}${chestLid(chest)}</g>`,
      around,
    ].join(''),
  )
}

export default Object.fromEntries([
  [themePictures.banner(ThemeBox.royal), () => banner(royal)],
  [themePictures.banner(ThemeBox.winter), () => banner(winter)],
  ...wordPictures(themePictures.title(ThemeBox.royal), { ch: '王国宝藏', en: 'Royal Treasure' }),
  ...wordPictures(themePictures.title(ThemeBox.winter), { ch: '冬日宝藏', en: 'Winter Treasure' }),
  ...[5, 10, 15, 20, 25, 30, 35].flatMap(level =>
    wordPictures(themePictures.level(level), { ch: `${level}级`, en: `Lv.${level}` }),
  ),
]) satisfies Pictures
