import { component } from '#views'
import { icon } from '../../art/icons'
import { ButtonAd } from '../basic_component/ButtonAd'
import { ButtonCost } from '../basic_component/ButtonCost'
import { ButtonMain } from '../basic_component/ButtonMain'
import { ButtonSecond } from '../basic_component/ButtonSecond'
import { ItemChestPreview } from '../game_items/ItemChestPreview'
import { ChestDrops, ChestPicture } from '../theme/chests'
import { TimeLeft } from '../theme/lists'
import { Panel } from '../theme/Panel'
import { Note } from '../theme/texts'

const FREE = ', free skip'
const pair = (state: string) => [state, state + FREE]
const privileged = ['super pass', 'pass', 'queue card'].flatMap(state => pair(state).reverse())
const pages = [
  ...['locked', 'unlocking', 'can queue', 'queue full', 'waiting'].flatMap(pair),
  'ready',
  ...['in line', 'line full'].flatMap(pair),
  ...privileged,
  'lifetime',
]
const on = (...open_type: string[]) => ({ open_type })
const shut = on(...pages.filter(page => page !== 'ready' && page !== 'lifetime'))

/** A chest in a slot: what it may hold, and the ways to open it. */
export const ViewOpenTimeLockBox = component(
  { width: 590, height: 872, controllers: { open_type: pages } },
  <Panel fill titleName="txt_name" sample={['黄金宝箱', 'Golden Chest']} gap={6} padding={[0, 16, 20, 16]}>
    <ChestPicture name="loader_box" />
    <TimeLeft right={12} top={10} width={170} show={shut} />
    <ChestDrops name="itemMoneyList" />
    <ChestDrops name="itemHeroList" />
    <ItemChestPreview name="item_preview" alignSelf="center" />
    <column live grow={1} gap={16} justify="center" align="center" margin={[12, 0, 0, 0]}>
      <Note
        name="txt_vip_time"
        sample={['自动排队：6天', 'Queue for all: 6d']}
        align="center"
        width={530}
        height={28}
        show={on(...pair('queue full'), ...privileged)}
      />
      <row live width={546} height={66} gap={10} justify="center" show={shut}>
        <ButtonCost name="btn_cost1" width={170} height={66} />
        <ButtonCost name="btn_key" width={170} height={66} />
        <ButtonAd
          name="btn_cost2"
          title={['免费 3/3', 'Free 3/3']}
          width={170}
          height={66}
          show={on(...pages.filter(page => page.endsWith(FREE)))}
        />
      </row>
      <row live width={546} height={76} gap={10} justify="center">
        <ButtonMain name="btn_open" title="time_lock_box_text3" width={280} show={on('ready', 'lifetime')} />
        <ButtonMain
          name="btn_timeUnlock"
          title={['开始解锁', 'Start unlocking']}
          width={280}
          show={on(...pair('locked'))}
        />
        <ButtonMain
          name="btn_line_up"
          title={['排队解锁', 'Unlock next']}
          width={280}
          show={on(...pair('can queue'), ...privileged)}
        />
        <ButtonMain
          name="btn_buyVip"
          forMoney
          title={['全部排队', 'Queue them all']}
          icon={icon('crown', 42)}
          width={280}
          show={on(...pair('queue full'))}
        />
        <ButtonSecond
          name="btn_leave"
          forMoney
          title={['候补栏位', 'Reserve slots']}
          width={240}
          show={on(...pair('queue full'))}
        />
        <ButtonSecond
          name="btn_buyLift"
          forMoney
          title={['永久秒开', 'Never wait again']}
          width={280}
          show={on(...pair('unlocking'), ...pair('waiting'))}
        />
      </row>
    </column>
  </Panel>,
)
