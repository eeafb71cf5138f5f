import { component } from '#views'
import { icon } from '../../art/icons'
import { ButtonExchange } from '../basic_component/ButtonExchange'
import { ButtonLeft } from '../basic_component/ButtonLeft'
import { ButtonMain } from '../basic_component/ButtonMain'
import { ButtonRight } from '../basic_component/ButtonRight'
import { Amount } from '../theme/Amount'
import { TabList } from '../theme/lists'
import { KeyTabs } from '../theme/mythic'
import { Panel } from '../theme/Panel'
import { Body } from '../theme/texts'
import { ItemMythicPlusKey } from './ItemMythicPlusKey'

const lowering = { type: 'lower' }
const paid = { type: ['random', 'wish'] }

/** Another key, drawn or chosen; or the same one at a lower level. */
export const ViewMythicPlusKeyOption = component(
  { controllers: { type: ['random', 'wish', 'lower'] } },
  <Panel title={['更换钥匙', 'Change the key']}>
    <TabList titles={['mythic_key_random', 'mythic_key_wish', 'mythic_key_lower']} />
    <stack height={220}>
      <ItemMythicPlusKey name="item_key" center scale={1.4} />
      <ButtonLeft name="btn_left" left={70} center="y" show={lowering} />
      <ButtonRight name="btn_right" right={70} center="y" show={lowering} />
      <Amount
        held
        right={0}
        top={0}
        width={130}
        icon="loader_icon"
        picture={icon('key', 36)}
        text="txt_num"
        sample="20"
        show={paid}
      />
    </stack>
    <stack height={84}>
      <Body
        text={['随机换成另一把同级的钥匙', 'Another random key of the same level']}
        align="center"
        width={520}
        height={70}
        show={{ type: 'random' }}
      />
      <KeyTabs width={520} show={{ type: 'wish' }} />
      <Body
        text={['免费降低等级，挑战更轻松', 'An easier level, for free']}
        align="center"
        width={520}
        height={70}
        show={lowering}
      />
    </stack>
    <stack height={76}>
      <ButtonExchange name="btn_ensure" width={260} show={paid} />
      <ButtonMain name="btn_lower" title="mythic_key_lower" width={260} show={lowering} />
    </stack>
  </Panel>,
)
