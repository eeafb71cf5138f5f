import { glow, rays } from '../../art/backgrounds'
import { banner } from '../../art/frames'
import { icon } from '../../art/icons'
import { asMet } from '../../skeletons/portrait'
import { theme } from '../../theme'
import { ButtonHelp } from '../basic_component/ButtonHelp'
import { ButtonSecond } from '../basic_component/ButtonSecond'
import { ItemBattleSpeed } from '../basic_component/ItemBattleSpeed'
import { ItemPartnerDrop } from '../basic_component/ItemPartnerDrop'
import { eventPage } from '../theme/events'
import { HeroRow } from '../theme/HeroRow'
import { FormRules, formPages, Podium, SideButton, TeamsMeet, WinPrizes } from '../theme/leagues'
import { TimeLeft } from '../theme/lists'
import { Foot } from '../theme/Page'
import { Caption, Count, Quiet } from '../theme/texts'
import { ButtonKingLeagueBattle } from './ButtonKingLeagueBattle'

/** The king holds court on the ground of the league that is played, beside its sign. */
const face = (
  <>
    <loader name="loader_background" fill mode="fill" />
    <image right={-60} top={-140} src={rays(theme.colours.white, 240)} width={500} height={500} />
    <image right={70} top={-30} src={glow()} width={280} height={280} alpha={0.55} />
    <image right={92} top={16} src={asMet('king', 196)} />
    <loader name="loader_title" right={250} top={120} width={84} height={84} sample={icon('crown', 84)} />
  </>
)

/** The league as a race: the zone's best, the own run, and the team. */
export const ViewKingLeagueMain = eventPage(
  {
    face,
    title: 'kings_league_name',
    time: false,
    alone: true,
    controllers: { ...formPages, team: ['league line-up', 'other'] },
    head: (
      <>
        <Caption
          name="txt_zone"
          sample={['曙光赛区 1组', 'Dawn zone, group 1']}
          size={22}
          align={undefined}
          width={290}
          height={30}
        />
        <TimeLeft name="txt_league_time" picture="calendar" sample="2026/1/5 - 2026/1/11" width={330} />
      </>
    ),
  },
  <>
    <column grow={1} gap={8} margin={[-92, 0, -10, 0]}>
      <row height={114} padding={[2, 6, 8, 22]} gap={0}>
        <image fill src={banner('navy')} />
        <column grow={1}>
          <Count
            name="txt_me"
            sample={['我的排名12 · 我的积分240', 'My rank 12 · My points 240']}
            size={24}
            align={undefined}
            color={theme.tints.gold[0]}
            height={34}
          />
          <row live gap={14} height={30}>
            <Count name="txt_losses" sample="Defeats: 1/3" />
            <Count name="txt_series" sample="Streak: 3" color={theme.tints.gold[0]} />
          </row>
          <row live gap={14} height={26}>
            <Quiet name="txt_refresh_times" sample="Resets left: 1" size={18} />
            <Quiet name="txt_reset" sample="New resets in: 03:00:00" size={18} />
          </row>
        </column>
        <SideButton name="btn_refresh" title={['重置', 'Reset']} picture="counterclockwise-arrows-button" />
        <SideButton name="btn_climb" title={['我的', 'Mine']} picture="shield" />
      </row>
      <Podium height={236} step={6} />
      <WinPrizes />
      <stack grow={1} align="stretch">
        <column fill justify="center" gap={8} show={{ battleMode: 'plain' }}>
          <TeamsMeet gap={8} />
          <stack height={122} align="stretch">
            <HeroRow name="list_hero" />
            <graph name="click_team" fill show={{ team: 'league line-up' }} />
          </stack>
          <row gap={10} height={56}>
            <Caption name="txt_form" sample="league_form_allStars" size={22} align={undefined} grow={1} />
            <ButtonSecond
              name="btn_choose_hero"
              title={['选择英雄', 'Choose heroes']}
              width={210}
              height={56}
              show={{ team: 'league line-up' }}
            />
          </row>
        </column>
        <FormRules />
      </stack>
      <row height={70} gap={10}>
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
    </column>
    <ButtonHelp name="btn_info" right={14} top={84} />
    <column align="center" right={6} top={140} width={64}>
      <loader name="loader_preview" width={40} height={40} sample={icon('prohibited')} />
      <Count text={['下届', 'Next']} size={18} align="center" width={64} height={24} />
    </column>
    <ButtonSecond
      name="btn_test"
      title={['测试', 'Test']}
      left={240}
      top={12}
      width={100}
      height={56}
      hidden
    />
  </>,
)
