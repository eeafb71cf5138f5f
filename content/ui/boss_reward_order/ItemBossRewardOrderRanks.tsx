import { component } from '#views'
import { card } from '../../art/frames'
import { ButtonMain } from '../basic_component/ButtonMain'
import { ButtonSecond } from '../basic_component/ButtonSecond'
import { Card } from '../theme/Panel'
import { Heading, Note } from '../theme/texts'
import { Team } from '../theme/timedModes'

const dull = { src: card('dull') }

/** An army that can be led against the boss; its captain stands first. */
export const ItemBossRewardOrderRanks = component(
  {
    width: 608,
    height: 232,
    controllers: { type: ['captain missing', 'captain too weak', 'ready', 'captain can grow'] },
    sample: { pages: { type: 'ready' } },
  },
  <Card
    fill
    padding={[10, 12, 16, 12]}
    gap={4}
    looks={{ type: { 'captain missing': dull, 'captain too weak': dull, 'captain can grow': dull } }}
  >
    <row height={76} padding={[0, 4, 0, 10]}>
      <column grow={1}>
        <Heading name="txt_army_name" sample={['火法师军团', "Fire mage's army"]} height={40} />
        <Note name="txt_condition" sample={['达到5级可出战', 'Must reach Lv.5']} size={20} height={30} />
      </column>
      <stack width={170}>
        <ButtonMain
          name="btn_enter"
          title={['出战', 'Fight']}
          width={170}
          height={68}
          show={{ type: 'ready' }}
        />
        <ButtonSecond
          name="btn_get"
          title={['获取卡牌', 'Get cards']}
          width={170}
          height={68}
          show={{ type: ['captain missing', 'captain too weak'] }}
        />
        <ButtonSecond
          name="btn_grow"
          title="hero_level_up"
          width={170}
          height={68}
          show={{ type: 'captain can grow' }}
        />
      </stack>
    </row>
    <Team gap={12} />
  </Card>,
)
