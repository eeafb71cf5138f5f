import { button } from '#views'
import { cell, emptyCell } from '../../art/frames'
import { icon } from '../../art/icons'
import { CellCount, CellPicture } from '../theme/cells'

const filled = { state: ['held', 'lacking'] }

/** An honour or a privilege; or a place for one. */
export const ItemRoleHonour = button(
  {
    width: 96,
    height: 96,
    controllers: { state: ['held', 'lacking', 'empty'], grade: ['plain', 'best ten', 'best hundred'] },
  },
  <>
    <image fill src={emptyCell()} alpha={0.45} show={{ state: ['empty', 'lacking'] }} />
    <image
      fill
      src={cell('blue')}
      show={{ state: 'held' }}
      on={{ grade: { 'best ten': { src: cell('orange') }, 'best hundred': { src: cell('purple') } } }}
    />
    <CellPicture
      name="icon"
      sample={icon('glowing-star', 76)}
      show={filled}
      on={{ state: { lacking: { grayed: true, alpha: 0.7 } } }}
    />
    <CellCount name="title" size={25} bottom={4} height={30} show={filled} />
  </>,
)
