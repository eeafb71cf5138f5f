import { component } from '#views'
import { glow } from '../../art/backgrounds'
import { ButtonAd } from '../basic_component/ButtonAd'
import { ButtonMain } from '../basic_component/ButtonMain'
import { ItemSlot } from '../theme/cells'
import { Panel } from '../theme/Panel'

const first = { first_get: 'first claim' }

/** A season's prize: take it plainly, or watch a video and take more. */
export const ViewSeasonRewards = component(
  { width: 560, height: 460, controllers: { first_get: ['first claim', 'base prize taken'] } },
  <Panel fill title={['赛季奖励', 'Season reward']} tint="gold">
    <stack grow={1}>
      <image center src={glow()} width={240} height={240} />
      <ItemSlot name="item_reawrd" scale={1.4} />
    </stack>
    <row live gap={16} justify="center" height={76}>
      <ButtonMain name="button_get" title="mall_claim" width={210} show={first} />
      <ButtonAd name="button_double" title={['领取更多', 'Get more']} width={250} show={first} />
      <ButtonAd
        name="button_else"
        title={['再领一份', 'Get more']}
        width={280}
        show={{ first_get: 'base prize taken' }}
      />
    </row>
  </Panel>,
)
