import type { Pictures } from '../../tools/pictures'
import { chestBody, chestLid, chestLooks } from '../art/chests'
import { place } from '../art/icons'
import { gradient, picture } from '../art/svg'
import { title, wordPictures } from '../art/titles'
import { themePictures } from '../themeBox'

function banner() {
  const beams = Array.from(
    { length: 12 },
    (_, i) => `<path d="M0 0-50-500H50z" transform="rotate(${30 * i})"/>`,
  )
  return picture(
    'theme-banner',
    640,
    200,
    [
      `<defs>${gradient('sky', '#8f45e0', '#3b2a8c')}</defs><rect width="640" height="200" fill="url(#sky)"/>`,
      `<g transform="translate(520 110)" fill="#fff" fill-opacity=".1">${beams.join('')}</g>`,
      `<g transform="translate(520 176) scale(.9) rotate(6)">${chestBody(chestLooks.royal)}${chestLid(chestLooks.royal)}</g>`,
      place('sports-medal', 392, 110, 70) + place('sparkles', 576, 10, 56) + place('crown', 410, 20, 56),
    ].join(''),
  )
}

export default Object.fromEntries([
  [themePictures.banner, banner],
  ...wordPictures(themePictures.title, { ch: '王国宝藏', en: 'Royal Treasure' }),
  ...[5, 10, 15, 20, 25, 30, 35].map(level => [
    themePictures.level(level),
    () => title(`Lv.${level}`, 26, 'latin'),
  ]),
]) satisfies Pictures
