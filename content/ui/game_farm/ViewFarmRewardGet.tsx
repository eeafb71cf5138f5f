import { component } from '#views'
import { ButtonAd } from '../basic_component/ButtonAd'
import { ButtonMain } from '../basic_component/ButtonMain'
import { ItemGridRender } from '../game_items/ItemGridRender'
import { Foot } from '../theme/Page'
import { Panel } from '../theme/Panel'
import { Heading } from '../theme/texts'

/** A harvest, plain or doubled for a video. */
export const ViewFarmRewardGet = component(
  { width: 560, height: 480 },
  <Panel fill title={['收获', 'Harvest']} tint="green">
    <column grow={1} justify="center" align="center" gap={20}>
      <ItemGridRender name="item_reward" scale={1.3} />
      <Heading
        name="txt_name"
        width={500}
        align="center"
        sample={['收获金币 x840', 'Your harvest: Gold x840']}
      />
    </column>
    <Foot>
      <ButtonMain name="btn_get" title={['收获', 'Harvest']} />
      <ButtonAd name="btn_ad" title={['双倍', 'Double']} />
    </Foot>
  </Panel>,
)
