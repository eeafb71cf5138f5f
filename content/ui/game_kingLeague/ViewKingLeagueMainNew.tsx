import { component } from '#views'
import { icon } from '../../art/icons'
import { asMet } from '../../skeletons/portrait'
import { theme } from '../../theme'
import { ButtonHelp } from '../basic_component/ButtonHelp'
import { Amount } from '../theme/Amount'
import { SideButton, WinPrizes } from '../theme/leagues'
import { popIn } from '../theme/motion'
import { Foot, Page } from '../theme/Page'
import { Caption, Quiet } from '../theme/texts'
import { ButtonKingLeagueBattle } from './ButtonKingLeagueBattle'
import { PanelDan } from './PanelDan'

/** The league as a climb: the own dan, to which the court looks up, and the prizes for wins. */
export const ViewKingLeagueMainNew = component(
  {
    ...theme.stage,
    clip: true,
    controllers: { honorPrize: ['win prizes', 'honour prizes'] },
    transitions: { change: popIn({ child: 'list_prize' }) },
  },
  <Page
    title="kings_league_name"
    backdrop="rays"
    backdropLoader="loader_background"
    head={<ButtonHelp name="btn_info" />}
    gap={10}
  >
    <row live justify="center" gap={10} height={48}>
      <loader name="loader_title" width={44} height={44} sample={icon('crown')} />
      <Caption name="txt_form" sample="league_form_plain" size={28} />
    </row>
    <column grow={1} justify="center" align="center" gap={14}>
      <image left={0} bottom={0} src={asMet('king', 210)} />
      <image right={0} bottom={0} src={asMet('princess', 210)} />
      <PanelDan name="item_dan" />
      <Amount held width={200} picture={icon('glowing-star', 36)} text="txt_score" sample="240" />
      <column left={0} top={30} gap={18}>
        <SideButton name="btn_dan" title={['段位', 'Tiers']} picture="military-medal" />
        <SideButton name="btn_history" title={['历史', 'History']} picture="scroll" />
      </column>
      <column right={0} top={30} gap={18}>
        <SideButton name="btn_zone" title={['赛区', 'Zone']} picture="stadium" />
      </column>
    </column>
    <WinPrizes on={{ honorPrize: { 'honour prizes': { text: ['荣耀奖励', 'Honour rewards'] } } }} />
    <column>
      <Quiet name="txt_league_time" sample="2026/1/5 - 2026/1/11" align="center" height={30} />
      <Quiet name="txt_battle_time" sample="0:00-24:00" align="center" height={30} />
    </column>
    <Foot gap={36}>
      <SideButton name="btn_rank" title={['排行', 'Ranks']} picture="trophy" />
      <ButtonKingLeagueBattle name="btn_battle" />
      <SideButton name="btn_shop" title={['商店', 'Shop']} picture="shopping-cart" />
    </Foot>
  </Page>,
)
