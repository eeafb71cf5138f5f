import { component } from '#views'
import { ItemRoleAvatar } from '../basic_component/ItemRoleAvatar'
import { Caption, Quiet } from '../theme/texts'

/** One of the season's best players. */
export const ItemForeverFigure = component(
  { width: 114, height: 290 },
  <>
    <ItemRoleAvatar name="item_role" center="x" top={0} scale={0.9} />
    <Caption name="txt_name" sample="小火龙勇士" size={19} left={0} right={0} top={186} height={30} />
    <Quiet
      name="txt_sociaty"
      sample="Lionheart"
      size={18}
      align="center"
      left={0}
      right={0}
      top={216}
      height={26}
    />
    <Caption name="txt_score" sample="1280" left={0} right={0} top={244} height={36} />
  </>,
)
