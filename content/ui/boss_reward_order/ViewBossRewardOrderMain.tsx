import { banner } from '../../art/frames'
import { icon } from '../../art/icons'
import { bounty } from '../../events/partnerModes'
import { ButtonSecond } from '../basic_component/ButtonSecond'
import { ProgressCommon } from '../basic_component/ProgressCommon'
import { Spotlight } from '../theme/events'
import { Foot } from '../theme/Page'
import { Caption } from '../theme/texts'
import { Actions, MatchButton, modePage, Prizes } from '../theme/timedModes'

const bars = [
  ['item_kill_num', ['击杀', 'Kills'], 'red'],
  ['item_help_kill_num', ['协助', 'Assists'], 'blue'],
] as const

/** The wanted boss, and how often the player has brought it down. */
export const ViewBossRewardOrderMain = modePage(
  // The boss itself receives the player, on the banner.
  { ...bounty, card: { ...bounty.card, figureBelow: true } },
  { line: 'txt_boss_reward_order_enter_drop', lineName: 'txt_line', room: 1 },
  <>
    <row height={128} padding={[10, 24, 22, 24]} gap={24}>
      <Spotlight right={-68} top={-428} />
      <image fill src={banner('navy')} />
      <loader
        name="loader_boss_icon"
        right={14}
        top={-346}
        width={336}
        height={336}
        sample={icon('ogre', 250)}
      />
      {bars.map(([name, text, tint]) => (
        <column grow={1} gap={4}>
          <Caption text={text} size={26} align={undefined} height={38} />
          <ProgressCommon name={name} pages={{ tint }} width={268} />
        </column>
      ))}
    </row>
    <Prizes title={['击杀奖励', 'Rewards for kills']} rows={1} />
    <Actions>
      <Foot>
        <ButtonSecond name="btn_join" title={['协助好友', 'Help a friend']} width={260} height={88} />
        <MatchButton title={['挑战', 'Challenge']} />
      </Foot>
    </Actions>
  </>,
)
