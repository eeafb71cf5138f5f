import { component } from '#views'
import { bobbingArrow } from '../../art/pieces'

const frames = Array.from({ length: 8 }, (_, i) => bobbingArrow(i / 8))

/** Arrow over a square where a hero can be placed. */
export const ItemTowerArrowAnimation = component(
  {
    width: 46,
    height: 54,
    controllers: { arrow_show: ['hidden', 'shown'] },
    sample: { pages: { arrow_show: 'shown' } },
  },
  <movieclip name="arrow" frames={frames} ms={80} fill show={{ arrow_show: 'shown' }} />,
)
