import { icon } from '../../art/icons'
import { captionButton } from '../theme/buttons'
import { pressed } from '../theme/pages'
import { Caption } from '../theme/texts'

/** Draws other pieces. */
export const ButtonSelectEquipRefresh = captionButton({
  tint: 'blue',
  width: 300,
  children: (
    <>
      <image src={icon('game-die', 42)} on={pressed} />
      <Caption text={['刷新', 'Reroll']} size={28} on={pressed} />
      <Caption name="txt_num" sample={['剩余3次', '3 left']} size={22} on={pressed} />
    </>
  ),
})
