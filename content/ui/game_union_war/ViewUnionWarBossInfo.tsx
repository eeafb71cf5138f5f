import { component } from '#views'
import { glow } from '../../art/backgrounds'
import { icon } from '../../art/icons'
import { title } from '../../art/titles'
import { theme } from '../../theme'
import { ButtonMain } from '../basic_component/ButtonMain'
import { ButtonSecond } from '../basic_component/ButtonSecond'
import { ProgressNum } from '../basic_component/ProgressNum'
import { ItemSlot } from '../theme/cells'
import { SideButton } from '../theme/leagues'
import { DropList } from '../theme/lists'
import { Page } from '../theme/Page'
import { Card } from '../theme/Panel'
import { Caption, Note } from '../theme/texts'
import { ItemGuildTeam } from './ItemGuildTeam'

/** A boss, what it pays, and the squad that is to fight it. */
export const ViewUnionWarBossInfo = component(
  {
    ...theme.stage,
    controllers: { type_fight: ['challenge', 'join', 'waiting'] },
    sample: [{ pages: { type_fight: 'join' } }, { pages: { type_fight: 'waiting' } }],
  },
  <Page titleName="txt_boss_lv_name" sample="Lv.5 · Armour 20%" backdrop="rays" gap={10}>
    <stack grow={1}>
      <image center src={glow(theme.tints.red[0])} width={380} height={380} />
      <loader name="loader_boss_icon" center width={280} height={280} sample={icon('skull', 220)} />
      <loader name="loader_name" center="x" top={0} width={320} height={56} sample={title('巨魔酋长', 48)} />
      <SideButton name="btn_fight_details" picture="scroll" title={['战报', 'Log']} right={0} top={0} />
    </stack>
    <ProgressNum name="progress_bar_hp" pages={{ tint: 'red' }} width={480} alignSelf="center" />
    <Caption name="txt_boss_skills" sample="boss_info_307" size={23} fit="height" most={68} height={68} />
    <Card row gap={16} padding={[10, 20, 20, 20]}>
      <column grow={1} gap={4}>
        <Note text={['参与可得', 'You may get']} height={30} />
        <DropList name="list_participation_reward" />
      </column>
      <column width={150} gap={4} align="center">
        <Note text={['击败奖励', 'For the kill']} align="center" width={150} height={30} />
        <ItemSlot name="item_beat_reward" />
      </column>
    </Card>
    <ItemGuildTeam name="item_battle" />
    <stack height={96} align="stretch">
      <row live justify="center" gap={16} show={{ type_fight: 'challenge' }}>
        <ButtonSecond name="btn_team_challenge" title={['组队挑战', 'Team up']} width={270} height={88} />
        <ButtonMain name="btn_one_on_one" title={['单人挑战', 'Fight alone']} width={300} height={88} />
      </row>
      <ButtonMain
        name="btn_confirm_to_join"
        title={['加入挑战', 'Join the battle']}
        center
        width={340}
        height={88}
        show={{ type_fight: 'join' }}
      />
      <row gap={12} show={{ type_fight: 'waiting' }}>
        <Caption name="txt_waiting" sample="Waiting for a guild mate: 60s" grow={1} height={80} />
        <ButtonSecond name="btn_cancel" title={['取消', 'Cancel']} width={180} />
      </row>
    </stack>
  </Page>,
)
