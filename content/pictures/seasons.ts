import type { Pictures } from '../../tools/building/pictures'
import { icon, place } from '../art/icons'
import { landscapeCard } from '../art/landscapes'
import { darker, gradient, lighter, picture } from '../art/svg'
import { wordPictures } from '../art/titles'
import {
  gradeTitle,
  gradeTitleOnCard,
  landHeight,
  landPicture,
  landShade,
  lands,
  landThing,
  SEASON_FROM,
  seasonInfoPicture,
  seasonPicture,
  seasons,
  seasonTitle,
  statueOf,
  statuePicture,
} from '../seasons'
import { settings } from '../settings'
import { theme } from '../theme'
import { words } from '../words'
import { grades } from './ladders'

/** Of each grade's own statue. */
const FIGURES = ['turtle', 'wolf', 'lion', 'dolphin', 'unicorn', 'owl', 'tiger-face', 'dragon-face']

/** A figure in a ring, on a plinth with a star for every second grade. */
function statue(colour: string, figure: string, grade: number) {
  const edge = `stroke="${theme.colours.night}" stroke-width="5" stroke-linejoin="round"`
  const stars = Math.ceil(grade / 2)
  const body = [
    `<defs>${gradient('metal', lighter(colour, 0.6), colour, darker(colour, 0.2))}</defs>`,
    `<circle cx="100" cy="78" r="72" fill="url(#metal)" ${edge}/>`,
    `<circle cx="100" cy="78" r="58" fill="${darker(colour, 0.5)}"/>`,
    `<path d="M62 136H138L148 158H52z" fill="${lighter(colour, 0.5)}" ${edge}/>`,
    `<rect x="30" y="156" width="140" height="40" rx="10" fill="url(#metal)" ${edge}/>`,
    place(figure, 44, 24, 112),
    ...Array.from({ length: stars }, (_, i) => place('star', 86 + (i - (stars - 1) / 2) * 30, 162, 28)),
  ]
  return picture(`statue-${colour}-${figure}`, 200, 200, body.join(''))
}

/** It grows towards the right, where names and rewards stand. */
const shade = (height: number) =>
  picture(
    `land-shade-${height}`,
    450,
    height,
    `<defs><linearGradient id="shade"><stop offset=".1" stop-color="${theme.colours.nightDeep}" stop-opacity=".15"/><stop offset=".5" stop-color="${theme.colours.nightDeep}" stop-opacity=".62"/></linearGradient></defs>` +
      `<rect x="4" y="4" width="442" height="${height - 14}" rx="24" fill="url(#shade)"/>`,
  )

export default Object.fromEntries([
  ...grades.flatMap(({ name, colour, steps }, below) => [
    ...wordPictures(gradeTitle(below + 1), words[`grade_${name}`]),
    ...wordPictures(gradeTitleOnCard(below + 1), words[`grade_${name}`], 'white'),
    ...[{ id: 0, drawing: FIGURES[below] }, ...(steps[0] >= SEASON_FROM ? seasons : [])].map(
      ({ id, drawing }) => [statuePicture(statueOf(below + 1, id)), () => statue(colour, drawing, below + 1)],
    ),
  ]),
  ...lands.flatMap((land, below) => {
    const height = landHeight(below + 1)
    return [
      [landPicture(below + 1), () => landscapeCard(land, 450, height)],
      [landShade(below + 1), () => shade(height)],
      [landThing(below + 1), () => icon(land.drawings[2], 56)],
    ]
  }),
  ...seasons.flatMap(({ id, drawing }) => [
    ...wordPictures(seasonTitle(id), words[`season_name_${id}`]),
    [seasonPicture(id), () => icon(drawing, 160)],
  ]),
  ...['trophy', 'sports-medal', '1st-place-medal', 'handshake'].map((drawing, at) => [
    seasonInfoPicture(at + 1),
    () => icon(drawing, 84),
  ]),
  [settings.season_all_myth_hero_loader_url.value, () => icon('dragon', 92)],
]) satisfies Pictures
