import { component } from '#views'
import { icon } from '../../art/icons'
import { ButtonCost } from '../basic_component/ButtonCost'
import { ButtonMain } from '../basic_component/ButtonMain'
import { ItemExpression } from '../basic_component/ItemExpression'
import { ProgressCommon } from '../basic_component/ProgressCommon'
import { BtnCostList } from '../game_items/BtnCostList'
import { CellCount, QualityFrame } from '../theme/cells'
import { Panel } from '../theme/Panel'
import { allQualities } from '../theme/pages'
import { Note, Sentences } from '../theme/texts'

/** Confirms a purchase: the goods, what is owned of them, the price. */
export const ViewMallBuy = component(
  {
    width: 560,
    height: 580,
    controllers: {
      quality: allQualities,
      btn: ['price', 'several prices', 'no price'],
      growth: ['does not grow', 'grows'],
    },
  },
  <Panel fill titleName="txt_name" sample={['黄金宝箱', 'Golden chest']}>
    <column live grow={1} gap={14} align="center" justify="center">
      <stack width={170} height={170}>
        <QualityFrame pages={allQualities} />
        <loader name="item_loader" width={130} height={130} sample={icon('gem-stone', 130)} />
        <ItemExpression name="item_expression" center />
        <CellCount size={24} />
        <graph name="click" fill />
      </stack>
      <ProgressCommon name="bar" width={300} show={{ growth: 'grows' }} />
      <Note name="txt_have" sample={['持有：12', 'You have 12']} align="center" width={460} height={30} />
      <Sentences
        name="txt_info"
        sample={['可在商店获得', 'Found in the shop']}
        size={24}
        most={100}
        width={470}
      />
    </column>
    <stack height={80}>
      <ButtonCost name="btn_type" width={260} show={{ btn: 'price' }} />
      <BtnCostList name="btn_type1" width={320} show={{ btn: 'several prices' }} />
      <ButtonMain name="btn_confirm" title={['领取', 'Claim']} width={240} show={{ btn: 'no price' }} />
    </stack>
  </Panel>,
)
