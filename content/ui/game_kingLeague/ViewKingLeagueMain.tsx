import { component } from '#views'
import { icon } from '../../art/icons'
import { theme } from '../../theme'
import { ButtonHelp } from '../basic_component/ButtonHelp'
import { ButtonSecond } from '../basic_component/ButtonSecond'
import { ItemBattleSpeed } from '../basic_component/ItemBattleSpeed'
import { ItemPartnerDrop } from '../basic_component/ItemPartnerDrop'
import { HeroRow } from '../theme/HeroRow'
import { FormRules, formPages, Podium, SideButton, WinPrizes } from '../theme/leagues'
import { Foot, Page } from '../theme/Page'
import { Caption, Count, Quiet } from '../theme/texts'
import { ButtonKingLeagueBattle } from './ButtonKingLeagueBattle'

/** The league as a race: the zone's best, the own run, and the team. */
export const ViewKingLeagueMain = component(
  { ...theme.stage, clip: true, controllers: { ...formPages, team: ['league line-up', 'other'] } },
  <Page
    title="kings_league_name"
    head={<ButtonHelp name="btn_info" />}
    gap={6}
    padding={[8, 16, 12, 16]}
    backdrop="rays"
    backdropLoader="loader_background"
  >
    <row gap={10} height={66}>
      <loader name="loader_title" width={60} height={60} sample={icon('crown')} />
      <column grow={1}>
        <Caption
          name="txt_zone"
          sample={['曙光赛区 1组', 'Dawn zone, group 1']}
          size={24}
          align={undefined}
          height={34}
        />
        <Quiet name="txt_league_time" sample="2026/1/5 - 2026/1/11" size={18} height={28} />
      </column>
      <ButtonSecond name="btn_test" title={['测试', 'Test']} width={100} height={56} hidden />
      <column align="center" width={64}>
        <loader name="btn_climb" width={42} height={42} margin={[-4, 0, 0, 0]} sample={icon('shield')} />
        <Quiet text={['我的', 'Mine']} size={18} align="center" width={64} height={24} />
      </column>
      <column align="center" width={64}>
        <loader name="loader_preview" width={38} height={38} sample={icon('prohibited')} />
        <Quiet text={['下届', 'Next']} size={18} align="center" width={64} height={24} />
      </column>
    </row>
    <Podium height={336} step={26} size="large" />
    <row live justify="center" gap={20} height={34}>
      {/* The other forms have room for their rules. */}
      <Count name="txt_form" sample="league_form_allStars" show={{ battleMode: 'plain' }} />
      <Count name="txt_me" sample={['我的排名12 · 我的积分240', 'My rank 12 · My points 240']} />
    </row>
    <WinPrizes />
    <row height={56} gap={8} padding={[0, 4, 0, 8]}>
      <column grow={1}>
        <row live gap={14} height={30}>
          <Count name="txt_losses" sample="Defeats: 1/3" />
          <Count name="txt_series" sample="Streak: 3" color={theme.tints.gold[0]} />
          <Quiet name="txt_refresh_times" sample="Resets left: 1" size={18} />
        </row>
        <Quiet name="txt_reset" sample="New resets in: 03:00:00" size={18} height={24} />
      </column>
      <ButtonSecond
        name="btn_choose_hero"
        title={['选择英雄', 'Choose heroes']}
        width={210}
        height={56}
        show={{ team: 'league line-up' }}
      />
      <ButtonSecond name="btn_refresh" title={['重置', 'Reset']} width={120} height={56} />
    </row>
    <stack grow={1} align="stretch">
      <column justify="center" align="center" gap={6} show={{ battleMode: 'plain' }}>
        <stack width={608} height={122} align="stretch">
          <HeroRow name="list_hero" />
          <graph name="click_team" fill show={{ team: 'league line-up' }} />
        </stack>
      </column>
      <FormRules />
    </stack>
    <row height={76} gap={10}>
      <ItemBattleSpeed name="item_speed" width={380} />
      <Quiet name="txt_date" sample="Daily 0:00-24:00" size={18} align="right" grow={1} height={50} />
      <ItemPartnerDrop name="item_partner" />
    </row>
    <Foot gap={6}>
      <SideButton name="btn_rank" title={['排行', 'Ranks']} picture="trophy" />
      <SideButton name="btn_dan" title={['段位', 'Tiers']} picture="military-medal" />
      <ButtonKingLeagueBattle name="btn_battle" />
      <SideButton name="btn_shop" title={['商店', 'Shop']} picture="shopping-cart" />
    </Foot>
  </Page>,
)
