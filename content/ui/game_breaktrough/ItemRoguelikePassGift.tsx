import { component } from '#views'
import { ButtonPrice } from '../basic_component/ButtonPrice'
import { ClaimedMark, paleWhenClaimed } from '../theme/cells'
import { DropList } from '../theme/lists'
import { Card } from '../theme/Panel'
import { Heading } from '../theme/texts'

/** A pack for a cleared chapter. */
export const ItemRoguelikePassGift = component(
  { width: 540, height: 168, controllers: { state: ['for sale', 'claimed'] } },
  <Card fill gap={6} padding={[12, 16, 18, 16]}>
    <Heading name="txt_title" sample={['通关烈日沙漠', 'Clear Scorching Dunes']} size={24} height={38} />
    <row gap={12} grow={1}>
      <DropList grow={1} on={paleWhenClaimed} />
      <stack width={170}>
        <ButtonPrice name="btn_buy" forMoney width={170} show={{ state: 'for sale' }} />
        <ClaimedMark />
      </stack>
    </row>
  </Card>,
)
