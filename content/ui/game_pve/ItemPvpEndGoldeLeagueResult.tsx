import { component } from '#views'
import { icon } from '../../art/icons'
import { theme } from '../../theme'
import {
  besideFighter,
  Fighter,
  FighterLine,
  Medals,
  PlayerSide,
  resultPages,
  WornGem,
} from '../theme/results'
import { Count } from '../theme/texts'

/** How a league battle ended for one player. */
export const ItemPvpEndGoldeLeagueResult = component(
  { width: 600, height: 200, controllers: { ...resultPages, win_num: ['no streak', 'streak'] } },
  <>
    <PlayerSide />
    <graph name="itemResult" {...besideFighter} />
    <WornGem />
    <Fighter />
    <FighterLine show={{ win_num: 'streak' }}>
      <image src={icon('fire', 28)} />
      <Count name="txt_winNum" sample="Streak: 3" color={theme.tints.gold[0]} />
    </FighterLine>
    <Medals />
  </>,
)
