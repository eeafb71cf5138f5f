import { groove } from '../../art/frames'
import { icon } from '../../art/icons'
import { whole } from '../../skeletons/portrait'
import { ButtonIcon } from '../basic_component/ButtonIcon'
import { ButtonDrawCost } from '../game_activity/ButtonDrawCost'
import { Amount } from '../theme/Amount'
import { CoinPurse, enoughPages, FloorStrip, Positions } from '../theme/drawBoards'
import { eventPage } from '../theme/events'
import { TabList } from '../theme/lists'
import { Foot } from '../theme/Page'
import { ItemBlindData } from './ItemBlindData'
import { ItemFigureHead } from './ItemFigureHead'

const Purse = (names: { icon: string; text: string }) => (
  <Amount held width={124} size={22} picture={icon('red-apple', 36)} sample="120" {...names} />
)

/** A shelf of closed boxes; beside it the player's figures and the elf shop. */
export const ViewActivityBlindBox = eventPage(
  {
    face: {
      colour: '#e0509a',
      host: 'egg',
      picture: 'teddy-bear',
      motif: ['wrapped-gift', 'red-question-mark'],
    },
    title: 'event_10140',
    line: ['每层都藏着一个手办，快来拆盒！', 'A figure hides on every floor. Open the boxes!'],
    help: true,
    alone: true,
    purse: <CoinPurse coin="scroll" priced />,
    controllers: { ...enoughPages, activityNum: ['one', 'several'], elf_shop_show: ['closed', 'open'] },
    sample: { pages: { activityNum: 'several', elf_shop_show: 'open' } },
  },
  <column grow={1} justify="between">
    <TabList
      name="list_btn"
      titles={['blind_box_forest', 'blind_box_ice']}
      show={{ activityNum: 'several' }}
    />
    <FloorStrip of={ItemFigureHead} gap={3} text={['各层手办', 'All figures']} />
    <row gap={8}>
      <stack width={472} height={472}>
        <image fill src={groove()} />
        <Positions of={ItemBlindData} count={9} width={436} height={436} />
      </stack>
      <column grow={1} height={472} align="center" gap={24}>
        <ButtonIcon name="btn_my_gift" title={['我的手办', 'Figures']} icon={icon('teddy-bear', 76)} />
        <column align="center" gap={8} show={{ elf_shop_show: 'open' }}>
          <ButtonIcon name="btn_elf_shop" title={['精灵商店', 'Elf shop']} icon={whole('woman-elf', 76)} />
          <Purse icon="loader_magic" text="text_magic_num" />
          <Purse icon="loader_apple" text="text_god_apple" />
        </column>
      </column>
    </row>
    <Foot>
      <ButtonDrawCost name="btn_oneKey" width={330} />
    </Foot>
  </column>,
)
