import { ButtonFace, captionButton } from '../theme/buttons'
import { pressed } from '../theme/pages'
import { Caption } from '../theme/texts'

/** One thing to do about another player. */
export const ButtonRoleAction = captionButton({
  tint: 'blue',
  width: 176,
  height: 70,
  controllers: { weight: ['usual', 'main', 'severe'] },
  under: (
    <>
      <ButtonFace tint="green" show={{ weight: 'main' }} />
      <ButtonFace tint="red" show={{ weight: 'severe' }} />
    </>
  ),
  children: <Caption name="title" size={24} sample="role_btn_add_friend" on={pressed} />,
})
