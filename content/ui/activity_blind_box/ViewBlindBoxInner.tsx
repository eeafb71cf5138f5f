import { groove } from '../../art/frames'
import { ButtonSecond } from '../basic_component/ButtonSecond'
import { ButtonDrawCost } from '../game_activity/ButtonDrawCost'
import { CoinPurse, enoughPages, FloorStrip, Positions } from '../theme/drawBoards'
import { eventPage } from '../theme/events'
import { Foot } from '../theme/Page'
import { GearShelf } from '../theme/shelves'
import { ItemBlindData } from './ItemBlindData'
import { ItemFigureHead } from './ItemFigureHead'

/** A shelf of boxes in the hub; in its place, the packs with their coins. */
export const ViewBlindBoxInner = eventPage(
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
    purse: <CoinPurse coin="scroll" priced />,
    controllers: { ...enoughPages, shown: ['boxes', 'packs'] },
  },
  <stack grow={1}>
    <column fill justify="between" gap={6} show={{ shown: 'boxes' }}>
      <FloorStrip of={ItemFigureHead} gap={3} text={['各层手办', 'All figures']} />
      <stack width={460} height={460} alignSelf="center">
        <image fill src={groove()} />
        <Positions of={ItemBlindData} count={9} width={436} height={436} />
      </stack>
      <Foot>
        <ButtonDrawCost name="btn_oneKey" width={330} />
      </Foot>
    </column>
    <column fill gap={12} show={{ shown: 'packs' }}>
      <GearShelf />
      <Foot>
        <ButtonSecond name="btn_boxes" title={['返回拆盒', 'Back to the boxes']} width={330} />
      </Foot>
    </column>
  </stack>,
)
