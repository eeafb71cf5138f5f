import { captionButton } from '../theme/buttons'
import { pressed } from '../theme/pages'
import { Caption } from '../theme/texts'

/** The large button of a screen that has only one way on. */
export const ButtonStart = captionButton({
  tint: 'gold',
  width: 400,
  height: 104,
  sample: { title: 'createRolePanel_btn_create' },
  children: <Caption name="title" size={42} width={360} on={pressed} />,
})
