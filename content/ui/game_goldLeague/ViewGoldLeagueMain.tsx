import { icon } from '../../art/icons'
import { ItemBtnTeam } from '../basic_component/ItemBtnTeam'
import { eventPage } from '../theme/events'
import { Fact, FormRules, formPages, HeroRow, Podium, SideButton, WinLadder } from '../theme/leagues'
import { TimeLeft } from '../theme/lists'
import { Foot } from '../theme/Page'
import { Count } from '../theme/texts'
import { ButtonGoldLeagueFirstWin } from './ButtonGoldLeagueFirstWin'
import { ButtonGoldLeagueMatch } from './ButtonGoldLeagueMatch'
import { ItemGoldLeagueCards } from './ItemGoldLeagueCards'

const losses = ['0', '1', '2', '3']

export const ViewGoldLeagueMain = eventPage(
  {
    face: { colour: '#d9951f', picture: '1st-place-medal', motif: ['star', 'sparkles'] },
    title: 'goldLeague_name',
    line: 'league_form_plain',
    lineName: 'txt_form',
    time: false,
    help: true,
    alone: true,
    controllers: { ...formPages, losses },
    head: (
      <>
        <TimeLeft width={330} />
        <Fact name="txt_me" sample="Rank 12 · 240 points" />
      </>
    ),
  },
  <>
    <Podium margin={[-40, 0, 0, 0]} />
    <WinLadder />
    <stack grow={1} align="stretch">
      <column gap={4} show={{ battleMode: 'plain' }}>
        <list name="list_team" of={ItemBtnTeam} layout="row" gap={8} align="center" height={76} sample={5} />
        <HeroRow name="list_hero" />
        <HeroRow name="list_cards" of={ItemGoldLeagueCards} height={30} />
      </column>
      <FormRules />
    </stack>
    <row justify="center" gap={6} height={34}>
      <Count text={['今日机会', 'Lives today']} width={170} />
      {losses.slice(1).map((_, at) => (
        <stack width={34} height={34}>
          <image src={icon('red-heart', 32)} show={{ losses: losses.slice(0, at + 1) }} />
          <image src={icon('cross-mark', 30)} show={{ losses: losses.slice(at + 1) }} />
        </stack>
      ))}
      <Count name="txt_fail" sample="1/3" align={undefined} width={210} margin={[0, 0, 0, 20]} />
    </row>
    <Foot gap={6}>
      <SideButton name="btn_rank" title={['排行', 'Ranks']} picture="trophy" />
      <SideButton name="btn_reward" title={['奖励', 'Prizes']} picture="gem-stone" />
      <ButtonGoldLeagueMatch name="btn_match" />
      <ButtonGoldLeagueFirstWin name="btn_firstWin" />
    </Foot>
  </>,
)
