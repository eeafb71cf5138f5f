import { component } from '#views'
import { STEAM_BONE } from '../../../src/modules/game_union/guildKinds'
import { bubble } from '../../art/frames'
import { icon } from '../../art/icons'
import { mark } from '../../art/marks'
import { theme } from '../../theme'
import { ButtonSecond } from '../basic_component/ButtonSecond'
import { ItemBoneBase } from '../basic_component/ItemBoneBase'
import { ProgressNum } from '../basic_component/ProgressNum'
import { ItemChatInput } from '../game_chat/ItemChatInput'
import { ViewChat } from '../game_chat/ViewChat'
import { Caption } from '../theme/texts'
import { feastHall, feastTable, lanterns } from './art'
import { ItemPerson } from './ItemPerson'

type Place = readonly [left: number, top: number]

/** From the middle outwards. */
const seats: readonly Place[] = [
  [244, 0],
  [126, 28],
  [362, 28],
  [4, 62],
  [484, 62],
]
/** Where four sit, nobody has the middle. */
const seatsOfFour: readonly Place[] = [
  [185, 10],
  [303, 10],
  [67, 44],
  [421, 44],
]
const amongFour = ([left, top]: Place, [fourLeft, fourTop]: Place = [left, top]) => ({
  seats: { four: { move: [fourLeft - left, fourTop - top] as [number, number] } },
})

/** The table at which the player sits. */
export const PanelUnionFeastTable = component(
  { width: 608, height: 800, controllers: { chat: ['folded', 'open'], seats: ['three or five', 'four'] } },
  <>
    <column fill gap={8} padding={[0, 0, 84, 0]}>
      <row gap={10} padding={[0, 0, 0, 6]}>
        <Caption
          name="txt_title"
          sample="小火龙勇士's table 3/5"
          size={24}
          align={undefined}
          grow={1}
          height={40}
        />
        <ButtonSecond
          name="btn_addition"
          icon={mark('info')}
          sample={{ title: '+13.26%' }}
          width={220}
          height={58}
        />
      </row>
      {/* The names of those in the middle stand below its beam. */}
      <stack height={380}>
        <image fill src={feastHall()} />
        <image src={lanterns()} center="x" top={34} />
        <stack width={608} height={350} bottom={0}>
          {seats.map(([left, top], at) => (
            <ItemPerson
              name={`item_persion${at + 1}`}
              left={left}
              top={top}
              on={amongFour([left, top], seatsOfFour[at])}
            />
          ))}
          <loader
            name="loader_dinner"
            center="x"
            bottom={0}
            width={420}
            height={208}
            sample={feastTable('pot-of-food')}
            touchable={false}
          />
          <ItemBoneBase name="itembonebase" data={String(STEAM_BONE)} center="x" bottom={104} />
        </stack>
      </stack>
      <ProgressNum name="progressbarTime" width={560} alignSelf="center" />
      <row live gap={8} justify="center" height={60}>
        <ButtonSecond name="btn_reward" sample={{ title: 'Feast points: 12,000' }} width={290} height={60} />
        <ButtonSecond name="btn_list" title={['列表', 'Tables']} width={150} height={60} />
        <ButtonSecond name="btn_leave" title={['离席', 'Leave']} width={150} height={60} />
      </row>
      <stack grow={1} show={{ chat: 'folded' }}>
        <image fill src={bubble()} />
        <ViewChat name="item_chat" left={0} right={0} top={6} bottom={8} />
      </stack>
    </column>
    <graph left={-16} right={-16} top={64} bottom={80} color={theme.colours.night} show={{ chat: 'open' }} />
    <ViewChat name="item_chat_wide" left={0} right={0} top={70} bottom={86} show={{ chat: 'open' }} />
    <ButtonSecond
      name="btn_extend"
      icon={icon('speech-balloon', 42)}
      sample={{ title: '' }}
      left={0}
      bottom={0}
      width={84}
    />
    <ItemChatInput name="group_send" left={92} right={0} bottom={0} />
  </>,
)
