import { icon } from '../../art/icons'
import { captionButton } from '../theme/buttons'
import { pressed } from '../theme/pages'
import { Caption } from '../theme/texts'

/** Starts a run, and tells the stamina that it takes. */
export const ButtonRun = captionButton({
  tint: 'green',
  width: 340,
  height: 88,
  children: (
    <>
      <Caption text={['挑战', 'Fight']} size={36} on={pressed} />
      <loader name="icon" width={42} height={42} sample={icon('high-voltage', 42)} on={pressed} />
      <Caption name="txt_cost" sample="-10" size={30} on={pressed} />
    </>
  ),
})
