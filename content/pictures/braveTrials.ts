import type { Pictures } from '../../tools/building/pictures'
import { icon } from '../art/icons'
import { landscapeCard } from '../art/landscapes'
import {
  type Chapter,
  chapterPicture,
  chapters,
  jobs,
  TRIAL_RULE_DRAWINGS,
  trialEquips,
  trialIcon,
} from '../braveTrials'
import { cardPicture } from '../gameEvent'
import { modeCard } from '../modeCards'
import { bosses } from '../skeletons/bosses'
import { figureOf, standingMonster } from '../skeletons/standing'

const drawings = [...trialEquips, ...jobs].map(({ drawing }) => drawing)

/** Its last boss, and two sorts of monsters. */
const dwellers = ({ bosses: lords, sorts: [usual, , fast] }: Chapter): string[] => [
  figureOf(bosses[lords.at(-1)!], 'lord'),
  standingMonster(usual),
  standingMonster(fast),
]

export default Object.fromEntries([
  ...chapters.flatMap(chapter => [
    [chapterPicture(chapter.id), () => landscapeCard({ ...chapter, people: dwellers(chapter) }, 600, 300)],
    [
      cardPicture(`trial_${chapter.id}`),
      () =>
        modeCard({
          colour: chapter.colour,
          host: 'knight',
          picture: chapter.drawings[0],
          motif: ['dagger', chapter.drawings[1]],
        }),
    ],
  ]),
  ...[...drawings, ...TRIAL_RULE_DRAWINGS].map(drawing => [trialIcon(drawing), () => icon(drawing, 112)]),
]) satisfies Pictures
