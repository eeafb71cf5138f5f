import { rays } from '../../art/backgrounds'
import { banner } from '../../art/frames'
import { icon } from '../../art/icons'
import { bounty } from '../../events/partnerModes'
import { theme } from '../../theme'
import { ButtonSecond } from '../basic_component/ButtonSecond'
import { ProgressCommon } from '../basic_component/ProgressCommon'
import { Foot } from '../theme/Page'
import { Caption } from '../theme/texts'
import { Actions, MatchButton, modePage, Prizes } from '../theme/timedModes'

const bars = [
  ['item_kill_num', ['击杀', 'Kills'], 'red'],
  ['item_help_kill_num', ['协助', 'Helps'], 'blue'],
] as const

/** The wanted boss, and how often the player has brought it down. */
export const ViewBossRewardOrderMain = modePage(
  bounty,
  { line: 'txt_boss_reward_order_enter_drop', lineName: 'txt_line' },
  <>
    <row height={320} padding={[10, 28, 18, 16]} gap={12}>
      <image fill src={banner('navy')} />
      <image src={rays(theme.colours.white, 240)} width={270} height={270} />
      {/* Many bosses are seen down to the chest: the banner's edge cuts them. */}
      <loader
        name="loader_boss_icon"
        left={26}
        bottom={-4}
        width={250}
        height={250}
        sample={icon('ogre', 250)}
      />
      <column grow={1} gap={8}>
        {bars.map(([name, text, tint]) => (
          <>
            <Caption text={text} size={28} align={undefined} height={44} />
            <ProgressCommon name={name} pages={{ tint }} width={280} margin={[0, 0, 16, 0]} />
          </>
        ))}
      </column>
    </row>
    <Prizes title={['击杀奖励', 'Prizes for kills']} rows={1} />
    <Actions>
      <Foot>
        <ButtonSecond name="btn_join" title={['协助好友', 'Help a friend']} width={260} height={88} />
        <MatchButton title={['挑战', 'Challenge']} />
      </Foot>
    </Actions>
  </>,
)
