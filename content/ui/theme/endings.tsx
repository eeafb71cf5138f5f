import type { CommonProps, Step } from '#views'
import { rays } from '../../art/backgrounds'
import { icon } from '../../art/icons'
import { ButtonIcon } from '../basic_component/ButtonIcon'
import { ButtonMain } from '../basic_component/ButtonMain'
import { ButtonSecond } from '../basic_component/ButtonSecond'
import { ItemEndReward } from '../basic_component/ItemEndReward'
import { fadeIn, popIn } from './motion'
import { Card } from './Panel'
import { Count, Quiet } from './texts'

// What the end screens of one page have in common. `EndPage` works it.

export const endPages = {
  btn_num: ['confirm only', 'brag offered'],
  isgetsharereward: ['share reward shown', 'hidden'],
  show_pig: ['hidden', 'piggy-bank button shown'],
} as const

/** The confirm button comes where the summon button was: a finger that is still summoning must not press it. */
export const endStart = (...panels: string[]): Step[] => [
  ...fadeIn({ ms: 200 }),
  ...panels.flatMap((child, at) => popIn({ child, at: 200 + 120 * at })),
  { child: 'btn_ensure', property: 'visible', at: 700, ms: 0, from: [0], to: [1] },
  ...popIn({ child: 'btn_ensure', at: 700 }),
]

/** Behind the verdict. */
export const EndLight = (props: Pick<CommonProps, 'name'>) => (
  <image center="x" top={-410} src={rays('#7fa4ff')} width={1100} height={1100} {...props} />
)

/** Whoever fought best for each of two partners stands beside the cup, on the edge of the banner, clear of the buttons. */
export const BestHeroes = () => (
  <>
    <loader name="loader_best_other" left={92} top={100} width={124} height={124} />
    <loader name="loader_best_me" right={92} top={100} width={124} height={124} />
  </>
)

const bragging = { btn_num: 'brag offered' }

/** To the damage that was dealt, and to a report of the rival. */
export const CornerButtons = (props: Pick<CommonProps, 'show'>) => (
  <>
    <ButtonIcon
      name="btn_hurtSummary"
      title={['伤害统计', 'Damage']}
      icon={icon('bar-chart', 76)}
      left={8}
      bottom={16}
      scale={0.85}
      {...props}
    />
    <ButtonIcon
      name="btn_report"
      title={['举报', 'Report']}
      icon={icon('triangular-flag', 76)}
      right={8}
      bottom={16}
      scale={0.85}
      {...props}
    />
  </>
)

export const PigButton = () => (
  <ButtonIcon
    name="btn_pig"
    title={['金猪', 'Piggy bank']}
    icon={icon('pig-face', 76)}
    right={8}
    top={8}
    show={{ show_pig: 'piggy-bank button shown' }}
  />
)

/** Asks a partner whom the player has just met to be friends. */
export const FriendRequest = () => (
  <>
    <ButtonSecond
      name="btn_addFriend"
      title={['加为好友', 'Add as a friend']}
      width={280}
      height={64}
      show={{ add_friend: 'friend request offered' }}
    />
    <Quiet text={['已发送好友申请', 'Friend request sent']} show={{ add_friend: 'request sent' }} />
  </>
)

/** In a column of 600 by 1136. */
export const EndButtons = () => (
  <>
    <ButtonMain name="btn_ensure" title="common_ensure" center="x" bottom={28} width={320} height={84} />
    <CornerButtons />
    <PigButton />
    <ButtonIcon
      name="btn_flaunt"
      title={['分享', 'Share']}
      icon={icon('megaphone', 76)}
      left={8}
      top={70}
      show={bragging}
    />
    <Count
      text="UI_describe_157"
      size={18}
      align="center"
      left={0}
      top={12}
      width={120}
      height={28}
      show={{ ...bragging, isgetsharereward: 'share reward shown' }}
    />
    <row
      live
      left={0}
      top={40}
      width={120}
      height={32}
      justify="center"
      gap={4}
      touchable={false}
      show={{ ...bragging, isgetsharereward: 'share reward shown' }}
    >
      <loader name="loader_share_reward" width={30} height={30} sample={icon('gem-stone', 30)} />
      <Count name="txt_num" sample="x20" />
    </row>
  </>
)

/** On paper. Beside the fifth tile is room for the arrow that tells of more. */
export const RewardTiles = () => (
  <list
    name="list_reward"
    of={ItemEndReward}
    layout="row"
    align="center"
    gap={4}
    selection="none"
    grow={1}
    margin={[0, -16, 0, -16]}
    padding={[0, 16, 0, 16]}
    sample={5}
  />
)

export const RewardCard = (props: CommonProps) => (
  <Card height={159} padding={[14, 12, 4, 12]} {...props}>
    <RewardTiles />
  </Card>
)
