import { component } from '#views'
import { cell } from '../../art/frames'
import { icon } from '../../art/icons'
import { CellPicture } from '../theme/cells'

const lacking = { own: { 'not owned': { grayed: true } } }

/** The cell of an artifact. */
export const ItemWeapon = component(
  { width: 124, height: 124, controllers: { quality: ['first', 'second'], own: ['not owned', 'owned'] } },
  <>
    <image fill src={cell('purple')} on={{ quality: { second: { src: cell('orange') } }, ...lacking }} />
    <CellPicture name="loader_icon" sample={icon('crown', 96)} />
    <image src={icon('locked', 36)} right={4} bottom={10} show={{ own: 'not owned' }} />
  </>,
)
