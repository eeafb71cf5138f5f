import { component } from '#views'
import { icon } from '../../art/icons'
import { theme } from '../../theme'
import { ItemRoleAvatar } from '../basic_component/ItemRoleAvatar'
import { Medals, PlayerSide, resultPages, WornGem } from '../theme/results'
import { Count } from '../theme/texts'

/** How a league battle ended for one player. */
export const ItemPvpEndGoldeLeagueResult = component(
  { width: 600, height: 200, controllers: { ...resultPages, win_num: ['no streak', 'streak'] } },
  <>
    <PlayerSide />
    <ItemRoleAvatar name="item_player" left={386} top={-28} scale={0.36} hidden />
    <WornGem />
    <graph name="itemResult" right={76} top={58} width={1} height={1} scale={0.4} />
    <column right={16} top={110} width={124} align="center" show={{ win_num: 'streak' }}>
      <image src={icon('fire', 38)} />
      <Count
        name="txt_winNum"
        sample="Streak: 3"
        align="center"
        color={theme.tints.gold[0]}
        width={124}
        height={28}
      />
    </column>
    <Medals right={104} top={0} />
  </>,
)
