import { component, type Label } from '#views'
import { icon } from '../../art/icons'
import { theme } from '../../theme'
import { fadeIn } from '../theme/motion'
import { Amounts, rewardCounts } from '../theme/results'
import { Body, Note } from '../theme/texts'

const kinds = [
  'win',
  'win streak',
  'encouragement',
  'free',
  'double reward',
  'month card',
  'legend gem',
  'partner',
]
const named = { type: ['legend gem', 'partner'] }
const SOURCES: readonly (readonly [type: string, picture: string, name: Label])[] = [
  ['win', 'crossed-swords', ['胜利奖励', 'Victory']],
  ['win streak', 'fire', ['连胜加成', 'Streak bonus']],
  ['encouragement', 'clapper-board', ['额外奖励', 'Win bonus']],
  ['double reward', 'sparkles', ['胜利，金币双倍', 'Victory, gold x2']],
  ['month card', 'credit-card', ['月卡', 'Card']],
]
const counter = { size: 22, color: theme.tints.gold[2] }

/** One source of a win's rewards, with what it gave. */
export const ItemPvpEndReward = component(
  {
    width: 560,
    height: 54,
    controllers: { type: kinds, reward_num: rewardCounts },
    transitions: {
      show_item: [{ property: 'move', ms: 240, from: [80, 0], to: [0, 0], ease: 'cubicOut' }, ...fadeIn()],
    },
    sample: [
      { pages: { reward_num: '2 rewards' } },
      { pages: { type: 'win streak' } },
      { pages: { type: 'month card', reward_num: '1 reward' } },
      { pages: { type: 'partner', reward_num: '3 rewards' } },
    ],
  },
  <>
    <graph fill color={theme.colours.paperEdge} radius={27} />
    <row live left={14} top={0} bottom={0} width={196} gap={6}>
      {SOURCES.map(([type, picture, name]) => (
        <>
          <image src={icon(picture, 34)} show={{ type }} />
          <Body text={name} size={20} show={{ type }} />
        </>
      ))}
      <loader name="loader_icon" width={34} height={34} sample={icon('dog-face', 34)} show={named} />
      <Body name="txt_name" sample={['小猎犬', 'Beagle']} size={22} width={150} height={32} show={named} />
      <Body
        name="txt_winNum"
        sample="12"
        {...counter}
        show={{ type: 'win streak', reward_num: rewardCounts.slice(1) }}
      />
      <Body name="txt_month_add_num" sample="3" {...counter} show={{ type: 'month card' }} />
    </row>
    <Amounts justify="end" right={4} top={4} />
    <Note
      text={['继续获胜可得更多奖励', 'Keep winning to earn more']}
      align="right"
      right={18}
      top={0}
      bottom={0}
      width={320}
      show={{ reward_num: 'no reward' }}
    />
  </>,
)
