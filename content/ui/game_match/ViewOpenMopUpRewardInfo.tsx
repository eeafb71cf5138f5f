import { component } from '#views'
import { ButtonMain } from '../basic_component/ButtonMain'
import { ItemBoneBase } from '../basic_component/ItemBoneBase'
import { ItemEndRewardOnDark } from '../basic_component/ItemEndRewardOnDark'
import { Backdrop } from '../theme/Page'

/** What a mop-up has paid. */
export const ViewOpenMopUpRewardInfo = component(
  { width: 640, height: 1136, clip: true },
  <>
    <Backdrop name="rays" />
    <column center width={600} align="center" gap={48}>
      <stack height={200}>
        <ItemBoneBase name="sk_loader" />
      </stack>
      <list
        name="list_reward"
        of={ItemEndRewardOnDark}
        layout="row"
        align="center"
        gap={12}
        selection="none"
        width={600}
        height={170}
        sample={3}
      />
      <ButtonMain name="btn_ensure" title="common_ensure" width={320} />
    </column>
  </>,
)
