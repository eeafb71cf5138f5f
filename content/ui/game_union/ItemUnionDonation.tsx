import { component } from '#views'
import { icon } from '../../art/icons'
import { ButtonAd } from '../basic_component/ButtonAd'
import { ButtonExchange } from '../basic_component/ButtonExchange'
import { DropList } from '../theme/lists'
import { Card } from '../theme/Panel'
import { Heading, Note } from '../theme/texts'

const [gold, video] = [{ kind: 'gold' }, { kind: 'video' }]

/** One way to donate. */
export const ItemUnionDonation = component(
  { width: 262, height: 440, controllers: { kind: ['gold', 'video'] } },
  <Card fill align="center" gap={10} padding={[16, 10, 24, 10]}>
    <Heading
      text="union_donation_gold"
      size={25}
      align="center"
      width={236}
      height={36}
      on={{ kind: { video: { text: 'union_donation_video' } } }}
    />
    <image src={icon('money-bag', 120)} on={{ kind: { video: { src: icon('clapper-board', 120) } } }} />
    <DropList width={200} align="center" />
    <Note name="txt_num" sample="Given today: 0/3" align="center" width={236} height={30} />
    <stack>
      <ButtonExchange name="btn_gold" width={220} height={76} show={gold} />
      <ButtonAd name="btn_video" title={['免费', 'Free']} width={220} show={video} />
    </stack>
  </Card>,
)
