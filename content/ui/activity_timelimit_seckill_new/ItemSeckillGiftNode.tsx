import { component } from '#views'
import { cell } from '../../art/frames'
import { icon } from '../../art/icons'
import type { Quality } from '../../theme'
import { ButtonPrice } from '../basic_component/ButtonPrice'
import { ButtonSecond } from '../basic_component/ButtonSecond'
import { BargainTag, FormerPrice } from '../theme/formerPrice'
import { DropList } from '../theme/lists'
import { Card } from '../theme/Panel'
import { pageLooks } from '../theme/pages'
import { Heading, Note } from '../theme/texts'

const grounds: Record<string, Quality> = {
  sale: 'sky blue',
  trophies: 'red',
  cards: 'blue',
  awakening: 'purple',
  relic: 'green',
}
const looks = Object.keys(grounds)

/** An offer that ends soon. */
export const ItemSeckillGiftNode = component(
  { width: 540, height: 206, controllers: { bg_type: looks } },
  <Card row fill gap={8} padding={[10, 18, 20, 16]}>
    <column grow={1} gap={6}>
      <row height={74} gap={12}>
        <stack width={70} height={70}>
          <image
            fill
            src={cell('blue')}
            on={pageLooks('bg_type', looks, look => ({ src: cell(grounds[look]) }))}
          />
          <loader
            name="loader_gift_type"
            width={48}
            height={48}
            margin={[0, 0, 6, 0]}
            sample={icon('high-voltage', 48)}
          />
          <image src={icon('trophy', 48)} margin={[0, 0, 6, 0]} show={{ bg_type: 'trophies' }} />
        </stack>
        <column grow={1}>
          <row live gap={8} height={40}>
            <Heading name="txt_title" sample="flash_offer" size={26} />
            <Note name="txt_buy_num" sample={['剩余 2/2', '2/2 left']} />
          </row>
          <row gap={6} height={30}>
            <image src={icon('alarm-clock', 26)} />
            <Note name="txt_time" sample="11:59:59" width={150} height={30} />
          </row>
        </column>
      </row>
      <DropList />
    </column>
    <column width={164} alignSelf="end" gap={2}>
      <ButtonSecond name="btn_next" width={88} height={56} alignSelf="start" sample={{ title: '1/2 >' }} />
      <FormerPrice />
      <ButtonPrice name="btn_buy" forMoney width={164} sample={{ title: '¥6' }} />
    </column>
    <BargainTag right={6} top={-8} />
  </Card>,
)
