import { component } from '#views'
import { capsule, groove } from '../../art/frames'
import { icon } from '../../art/icons'
import { theme } from '../../theme'
import { ButtonHelp } from '../basic_component/ButtonHelp'
import { ButtonIcon } from '../basic_component/ButtonIcon'
import { ItemBattleSpeed } from '../basic_component/ItemBattleSpeed'
import { ItemPartnerDrop } from '../basic_component/ItemPartnerDrop'
import { ItemRoleAvatar } from '../basic_component/ItemRoleAvatar'
import { ProgressNum } from '../basic_component/ProgressNum'
import { SideButton } from '../theme/leagues'
import { TimeLeft } from '../theme/lists'
import { fadeIn, fadeOut } from '../theme/motion'
import { Page } from '../theme/Page'
import { Card } from '../theme/Panel'
import { Caption, Heading, Note, Quiet } from '../theme/texts'
import { MatchButton } from '../theme/timedModes'
import { ItemForeverFigure } from './ItemForeverFigure'
import { ItemGuildTeam } from './ItemGuildTeam'

const phases = [
  ['报名', 'Sign-up'],
  ['对战', 'Matches'],
  ['结算', 'Results'],
] as const

const Score = ({
  name,
  title,
}: {
  name: string
  title: 'union_forever_union_score' | 'union_forever_my_score'
}) => (
  <column grow={1}>
    <Note text={title} align="center" height={28} />
    <Heading name={name} sample="1280" size={36} align="center" height={46} />
  </column>
)

/** The guilds' league: the season, the own figure and points, and the team for the next match. */
export const ViewForeverResoundMain = component(
  {
    ...theme.stage,
    controllers: { state: ['teams', 'hall of fame'], fight_time: ['closed', 'open'] },
    sample: [{}, { pages: { state: 'hall of fame' } }],
    transitions: { play_log: [...fadeIn({ child: 'txt_log' }), ...fadeOut({ child: 'txt_log', at: 5000 })] },
  },
  <Page
    titleName="txt_title"
    sample="Eternal Echo: season 26"
    backdrop="rays"
    gap={8}
    head={<ButtonHelp name="btn_help" />}
  >
    <TimeLeft name="txt_time_num" sample="Fight phase: 10d 12h" width={440} alignSelf="center" />
    <row gap={8}>
      {phases.map((title, at) => (
        <column width={at === 1 ? 312 : 140}>
          <Quiet text={title} align="center" height={28} />
          <ProgressNum name={`pro_bar_${at + 1}`} pages={{ tint: 'gold' }} alignSelf="stretch" />
        </column>
      ))}
    </row>
    <row gap={12} grow={1}>
      <stack width={286} alignSelf="stretch">
        <ItemRoleAvatar name="item_role" scale={1.95} left={66} bottom={90} />
        <Caption
          name="txt_log"
          sample={'Ann played [Night Watch] Ben\nGuild points +25'}
          size={21}
          width={300}
          height={56}
          left={-7}
          top={-6}
          alpha={0}
        />
        <Caption
          name="txt_info"
          sample="Matches left today: 3"
          size={21}
          width={286}
          height={40}
          bottom={0}
          left={0}
        />
      </stack>
      <column grow={1} gap={12} justify="center">
        <Card row look="warm" padding={[12, 12, 18, 12]}>
          <Score name="txt_union_score" title="union_forever_union_score" />
          <Score name="txt_me_score" title="union_forever_my_score" />
        </Card>
        <row justify="around">
          <SideButton name="btn_rank" picture="trophy" title={['排行', 'Ranks']} />
          <SideButton name="btn_log" picture="scroll" title={['战报', 'Log']} />
        </row>
        <row justify="around">
          <SideButton name="btn_prize" picture="money-bag" title={['掉落', 'Loot']} />
          <SideButton name="btn_reward" picture="wrapped-gift" title={['奖励', 'Rewards']} />
        </row>
      </column>
    </row>
    <stack height={508} align="stretch">
      <column fill gap={8} show={{ state: 'teams' }}>
        <ItemGuildTeam name="item_team" />
        <row gap={8} height={112}>
          <list
            name="list_buttons"
            of={ButtonIcon}
            layout="row"
            gap={4}
            selection="none"
            padding={[8, 0, 0, 8]}
            width={212}
            height={112}
            sample={2}
          />
          <ItemBattleSpeed name="item_battleSpeed" width={388} />
        </row>
        <stack height={44} align="stretch">
          <Caption
            name="txt_fight_time"
            sample="txt_union_forever_fight_refresh_time"
            size={24}
            height={40}
          />
        </stack>
        <MatchButton alignSelf="center" on={{ fight_time: { closed: { grayed: true } } }} />
        <ItemPartnerDrop name="item_partner" right={20} bottom={14} />
      </column>
      <column fill gap={8} padding={16} show={{ state: 'hall of fame' }}>
        <image fill src={groove()} />
        <row live justify="center" gap={8} height={52}>
          <image src={icon('crown', 44)} />
          <Caption text="rank_hall_121" size={30} />
        </row>
        <list
          name="list_hall"
          of={ItemForeverFigure}
          layout="row"
          align="center"
          scroll={false}
          selection="none"
          grow={1}
          padding={[40, 0, 0, 0]}
          sample={5}
        />
        <stack height={48} align="stretch">
          <image fill src={capsule()} />
          <Caption name="txt_next_time" sample="Next season in 20h 10m" height={44} />
        </stack>
      </column>
    </stack>
  </Page>,
)
