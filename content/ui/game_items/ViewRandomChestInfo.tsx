import { component } from '#views'
import { ButtonAd } from '../basic_component/ButtonAd'
import { ButtonCost } from '../basic_component/ButtonCost'
import { ButtonMain } from '../basic_component/ButtonMain'
import { buttonTypes, ChestPicture, RebateTip, rebatePages } from '../theme/chests'
import { DropList } from '../theme/lists'
import { Card, Panel } from '../theme/Panel'
import { Body, Note } from '../theme/texts'
import { BtnCostList } from './BtnCostList'
import { ItemRandomChestReward } from './ItemRandomChestReward'

const excluded = { have_disable: 'with excluded items' }

/** What a random chest may hold, with its rates, and the button that claims or buys it. */
export const ViewRandomChestInfo = component(
  {
    width: 590,
    height: 800,
    controllers: { button_type: buttonTypes, have_disable: ['none', 'with excluded items'], ...rebatePages },
  },
  <Panel fill titleName="txt_name" sample={['幸运福袋', 'Lucky Bag']} gap={6} padding={[8, 16, 20, 16]}>
    <ChestPicture name="loader_icon" />
    <Body name="txt_desc" sample={['随机获得1项', 'Holds 1 of these']} align="center" height={36} />
    <column live grow={1} gap={6} justify="center" align="center">
      <list
        name="list_rewards"
        of={ItemRandomChestReward}
        layout="grid"
        gap={[0, 22]}
        align="center"
        selection="none"
        width={530}
        height={310}
        sample={6}
      />
      <Card align="center" gap={0} padding={[2, 12, 12, 12]} width={530} show={excluded}>
        <Note
          name="txt_info"
          text="choose_box_info_random_disable_description"
          align="center"
          width={500}
          height={36}
        />
        <DropList name="list_disable" align="center" width={500} />
      </Card>
      <RebateTip />
    </column>
    <row live justify="center" height={76}>
      <ButtonMain
        name="btn_open"
        title="common_ensure"
        width={240}
        show={{ button_type: ['information', 'confirm'] }}
      />
      <ButtonAd name="btn_confirm" title={['免费', 'Free']} width={240} show={{ button_type: 'ad' }} />
      <ButtonCost name="btn_buy" width={240} show={{ button_type: 'buy' }} />
      <BtnCostList name="btn_buy1" show={{ button_type: ['chest prices', 'random chest prices'] }} />
    </row>
  </Panel>,
)
