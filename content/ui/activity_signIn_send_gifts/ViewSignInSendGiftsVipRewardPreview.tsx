import { component } from '#views'
import { ButtonPrice } from '../basic_component/ButtonPrice'
import { DropList } from '../theme/lists'
import { Foot } from '../theme/Page'
import { Panel } from '../theme/Panel'
import { Body, Note } from '../theme/texts'

/** All that the premium track brings, and its price. */
export const ViewSignInSendGiftsVipRewardPreview = component(
  { width: 560, height: 590 },
  <Panel fill title="sign_in_gifts_premium" tint="purple">
    <Body text="SigInSendGift_7" size={24} align="center" height={70} />
    <DropList layout="grid" align="center" gap={14} height={200} />
    <Note name="txt_period" sample={['12月21日 - 12月27日', '21 Dec - 27 Dec']} align="center" height={30} />
    <Foot>
      <ButtonPrice name="btn_buy" forMoney width={280} sample={{ title: '¥30' }} />
    </Foot>
  </Panel>,
)
