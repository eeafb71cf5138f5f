import { STAGE, TALLEST } from '../../src/engine/stageSize'
import type { MapPicture, MapSource } from '../../tools/maps/map'
import { chapterGround, chapters } from '../braveTrials'
import meadow from './meadow'

/** The meadow's own board, alone: the chapter's landscape rises above it. */
const HORIZON = 590
const OWN_BOARD = 631

const grounds = chapters.map(
  (chapter): MapPicture => ({
    file: chapterGround(chapter.id),
    width: STAGE.width,
    height: TALLEST,
    density: 1,
    draw: async () => (await import('../art/landscapes')).landscapeGround(chapter, TALLEST, HORIZON),
  }),
)

export default {
  ...meadow,
  pictures: grounds,
  layers: meadow.layers.map(layer =>
    'objects' in layer ? { ...layer, objects: layer.objects.filter(({ y }) => y >= OWN_BOARD) } : layer,
  ),
} satisfies MapSource
