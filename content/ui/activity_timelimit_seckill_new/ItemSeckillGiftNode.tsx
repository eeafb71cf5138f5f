import { component } from '#views'
import { plate } from '../../art/frames'
import { icon } from '../../art/icons'
import type { Tint } from '../../theme'
import { ButtonPrice } from '../basic_component/ButtonPrice'
import { ButtonSecond } from '../basic_component/ButtonSecond'
import { BargainTag, FormerPrice } from '../theme/formerPrice'
import { DropList } from '../theme/lists'
import { Card } from '../theme/Panel'
import { pageLooks } from '../theme/pages'
import { Caption, Note } from '../theme/texts'

const tints: Record<string, Tint> = {
  sale: 'navy',
  trophies: 'red',
  cards: 'blue',
  awakening: 'purple',
  relic: 'green',
}
const looks = Object.keys(tints)

/** An offer that ends soon. */
export const ItemSeckillGiftNode = component(
  { width: 540, height: 232, controllers: { bg_type: looks } },
  <Card fill gap={4} padding={[10, 12, 20, 12]}>
    <row height={70} gap={8} padding={[0, 16, 4, 10]}>
      <image
        fill
        src={plate('red')}
        on={pageLooks('bg_type', looks, look => ({ src: plate(tints[look]) }))}
      />
      <stack>
        <loader name="loader_gift_type" width={58} height={58} sample={icon('high-voltage', 58)} />
        <image src={icon('trophy', 54)} show={{ bg_type: 'trophies' }} />
      </stack>
      <Caption name="txt_title" sample="flash_offer" size={28} align={undefined} grow={1} height={44} />
      <ButtonSecond name="btn_next" width={92} height={56} sample={{ title: '1/2' }} />
      <image src={icon('alarm-clock', 30)} />
      <Caption name="txt_time" sample="11:59:59" size={22} width={110} height={34} />
    </row>
    <row grow={1} gap={8} align="end" padding={[0, 6, 0, 6]}>
      <column grow={1}>
        <Note name="txt_buy_num" sample={['剩余 2/2', '2/2 left']} height={28} />
        <DropList />
      </column>
      <column width={164} gap={2}>
        <stack height={32}>
          <FormerPrice left={-50} />
          <BargainTag right={-8} top={-16} />
        </stack>
        <ButtonPrice name="btn_buy" forMoney width={164} sample={{ title: '¥6' }} />
      </column>
    </row>
  </Card>,
)
