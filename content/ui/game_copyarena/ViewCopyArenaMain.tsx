import { icon } from '../../art/icons'
import { copyArena } from '../../events/arenas'
import { ItemBoneBase } from '../basic_component/ItemBoneBase'
import { ItemWinRecord } from '../game_playassemble/ItemWinRecord'
import { Amount } from '../theme/Amount'
import { Caption } from '../theme/texts'
import { Actions, MatchButton, modePage, Prizes, Team } from '../theme/timedModes'

/** Where each hero's feet stand, on the left of the mirror: the back row first. */
const FEET = [
  [62, 118],
  [168, 118],
  [28, 190],
  [116, 196],
  [204, 190],
]
const SCENE = { width: 608, height: 214 }
const FIGURE = 100

/** The one team twice, face to face, with the mirror between them. */
const Mirror = () => (
  <stack {...SCENE}>
    {FEET.flatMap(([x, y], at) =>
      [x, SCENE.width - x].map((middle, side) => (
        <ItemBoneBase
          name={`${side ? 'image' : 'hero'}_${at}`}
          left={middle - FIGURE / 2}
          top={y - FIGURE / 2}
          touchable={false}
        />
      )),
    )}
    <image src={icon('mirror', 150)} center="x" top={36} />
  </stack>
)

/** The deck that both sides play today, and what today's wins bring. */
export const ViewCopyArenaMain = modePage(
  copyArena,
  {
    line: 'copy_rule_deck',
    controllers: { state: ['free', 'with a fee', 'day over', 'last day over'] },
  },
  <>
    <Mirror />
    <Team />
    <ItemWinRecord name="item_record" />
    <Prizes title={['今日胜场奖励', "Rewards for today's wins"]} rows={1} />
    <Actions>
      <MatchButton show={{ state: ['free', 'with a fee'] }} />
      <Amount
        held
        center="x"
        top={-44}
        width={150}
        icon="loader_fee"
        picture={icon('coin', 36)}
        text="txt_fee"
        sample="50"
        show={{ state: 'with a fee' }}
      />
      <Caption
        text="copy_day_over"
        on={{ state: { 'last day over': { text: 'goldLeague_last_match' } } }}
        size={28}
        width={580}
        height={60}
        show={{ state: ['day over', 'last day over'] }}
      />
    </Actions>
  </>,
)
