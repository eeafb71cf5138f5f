import { banner } from '../../art/frames'
import { icon } from '../../art/icons'
import { champion } from '../../art/leagueForms'
import { theme } from '../../theme'
import { ItemBtnTeam } from '../basic_component/ItemBtnTeam'
import { eventPage } from '../theme/events'
import { HeroRow } from '../theme/HeroRow'
import { FormRules, formPages, Podium, SideButton, TeamsMeet, WinPrizes } from '../theme/leagues'
import { TimeLeft } from '../theme/lists'
import { Foot } from '../theme/Page'
import { Count } from '../theme/texts'
import { ButtonGoldLeagueFirstWin } from './ButtonGoldLeagueFirstWin'
import { ButtonGoldLeagueMatch } from './ButtonGoldLeagueMatch'
import { ItemGoldLeagueCards } from './ItemGoldLeagueCards'

const losses = ['0', '1', '2', '3']

export const ViewGoldLeagueMain = eventPage(
  {
    face: { colour: '#d9951f', picture: champion('boxer'), motif: ['star', 'sparkles'] },
    title: 'goldLeague_name',
    line: 'league_form_plain',
    lineName: 'txt_form',
    time: false,
    help: true,
    alone: true,
    controllers: { ...formPages, losses },
    head: <TimeLeft width={330} />,
  },
  <>
    <row height={120} padding={[2, 10, 8, 22]} gap={2} margin={[-66, 0, 0, 0]}>
      <image fill src={banner('navy')} />
      <column grow={1} gap={6}>
        <Count
          name="txt_me"
          sample="Rank 12 · 240 points"
          size={26}
          align={undefined}
          color={theme.tints.gold[0]}
          height={36}
        />
        <row gap={4} height={34}>
          {losses.slice(1).map((_, at) => (
            <stack width={34} height={34}>
              <image src={icon('red-heart', 32)} show={{ losses: losses.slice(0, at + 1) }} />
              <image src={icon('cross-mark', 30)} show={{ losses: losses.slice(at + 1) }} />
            </stack>
          ))}
          <Count name="txt_fail" sample="1/3" align={undefined} grow={1} margin={[0, 0, 0, 10]} />
        </row>
      </column>
      <SideButton name="btn_rank" title={['排行', 'Ranks']} picture="trophy" />
      <SideButton name="btn_reward" title={['奖励', 'Rewards']} picture="gem-stone" />
    </row>
    <Podium height={212} />
    <WinPrizes />
    <stack grow={1} align="stretch">
      <column fill justify="center" gap={4} show={{ battleMode: 'plain' }}>
        <TeamsMeet gap={4} />
        <list name="list_team" of={ItemBtnTeam} layout="row" gap={8} align="center" height={70} sample={5} />
        <HeroRow name="list_hero" />
        <HeroRow name="list_cards" of={ItemGoldLeagueCards} height={30} />
      </column>
      <FormRules />
    </stack>
    <Foot gap={16}>
      <ButtonGoldLeagueMatch name="btn_match" />
      <ButtonGoldLeagueFirstWin name="btn_firstWin" />
    </Foot>
  </>,
)
