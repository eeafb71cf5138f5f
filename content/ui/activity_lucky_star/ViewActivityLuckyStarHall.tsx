import { chestPicture } from '../../art/chests'
import { groove } from '../../art/frames'
import { icon } from '../../art/icons'
import { ButtonIcon } from '../basic_component/ButtonIcon'
import { ButtonMain } from '../basic_component/ButtonMain'
import { ProgressCommon } from '../basic_component/ProgressCommon'
import { ButtonDrawCost } from '../game_activity/ButtonDrawCost'
import { CoinPurse, enoughPages, FloorStrip, Positions } from '../theme/drawBoards'
import { eventPage } from '../theme/events'
import { Foot } from '../theme/Page'
import { ItemRewardData } from './ItemRewardData'

/** The stars of a floor, and under them the star box, the chest and the free coins. */
export const ViewActivityLuckyStarHall = eventPage(
  {
    face: {
      colour: '#3b3fc4',
      host: 'unicorn',
      picture: 'glowing-star',
      motif: ['crescent-moon', 'sparkles'],
    },
    titleSample: 'event_10052',
    line: ['翻开星星，找到大奖，登上更高一层！', 'Flip the stars, find the grand prizes, climb higher!'],
    help: true,
    purse: <CoinPurse coin="fortune-cookie" priced />,
    controllers: { ...enoughPages, btn_type: ['not started', 'started'] },
  },
  <column grow={1} justify="between" gap={6}>
    <FloorStrip />
    <stack>
      <Positions of={ItemRewardData} count={15} width={582} height={346} />
    </stack>
    <row height={108} gap={10} padding={[0, 12, 0, 0]}>
      <row height={108} gap={10} padding={[0, 16, 0, 12]} grow={1}>
        <image fill src={groove()} />
        <ButtonIcon name="box_btn" title="lucky_star_box" icon={icon('wrapped-gift', 76)} />
        <image src={icon('star', 40)} />
        <ProgressCommon name="star_probar" pages={{ tint: 'gold' }} grow={1} />
      </row>
      <ButtonIcon name="box_info" icon={chestPicture('royal', 76)} sample={{ title: '3/10' }} />
      <ButtonIcon name="loader_ad" title="event_free" icon={icon('clapper-board', 76)} />
    </row>
    <Foot>
      <stack>
        <ButtonMain
          name="btn_star"
          title={['开始', 'Start']}
          width={330}
          show={{ btn_type: 'not started' }}
        />
        <ButtonDrawCost name="btn_oneKey" width={330} show={{ btn_type: 'started' }} />
      </stack>
    </Foot>
  </column>,
)
