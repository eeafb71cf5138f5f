import { button } from '#views'
import { cell, cellHighlight } from '../../art/frames'
import { icon } from '../../art/icons'
import { star } from '../../art/marks'
import { CellCount, CellPicture } from '../theme/cells'

/** One of a hero's relics, with a star for how far it has come. */
export const ButtonEquipmentSkill = button(
  {
    width: 112,
    height: 120,
    controllers: { state: ['waiting', 'under work', 'complete'], choice: ['plain', 'shown'] },
  },
  <>
    <image fill src={cellHighlight()} show={{ choice: 'shown' }} />
    <stack left={6} right={6} top={6} bottom={6}>
      <image
        fill
        src={cell('none')}
        on={{ state: { 'under work': { src: cell('purple') }, complete: { src: cell('orange') } } }}
      />
      <CellPicture
        name="icon"
        sample={icon('ring', 96)}
        bottom={26}
        on={{ state: { waiting: { alpha: 0.5 } } }}
      />
      <CellCount name="title" sample="3/10" />
      <image
        left={4}
        bottom={8}
        src={star('grey')}
        on={{ state: { 'under work': { src: star('blue') }, complete: { src: star('gold') } } }}
      />
    </stack>
  </>,
)
