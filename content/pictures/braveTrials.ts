import type { Pictures } from '../../tools/pictures'
import { icon } from '../art/icons'
import { landscapeCard } from '../art/landscapes'
import { chapterPicture, chapters, jobs, TRIAL_RULE_DRAWINGS, trialEquips, trialIcon } from '../braveTrials'
import { cardPicture } from '../gameEvent'
import { modeCard } from '../modeCards'

const drawings = [...trialEquips, ...jobs].map(({ drawing }) => drawing)

export default Object.fromEntries([
  ...chapters.flatMap(chapter => [
    [chapterPicture(chapter.id), () => landscapeCard(chapter, 600, 300)],
    [
      cardPicture(`trial_${chapter.id}`),
      () =>
        modeCard({
          colour: chapter.colour,
          picture: chapter.drawings[0],
          motif: ['dagger', chapter.drawings[1]],
        }),
    ],
  ]),
  ...[...drawings, ...TRIAL_RULE_DRAWINGS].map(drawing => [trialIcon(drawing), () => icon(drawing, 112)]),
]) satisfies Pictures
