import { component } from '#views'
import { icon } from '../../art/icons'
import { theme } from '../../theme'
import { ItemRoleAvatar } from '../basic_component/ItemRoleAvatar'
import { Deck, Medals, resultPages, SideGround } from '../theme/results'
import { Count } from '../theme/texts'
import { ItemPvpEndRole } from './ItemPvpEndRole'
import { ItemStoneFigthShow } from './ItemStoneFigthShow'

/** How a league battle ended for one player. */
export const ItemPvpEndGoldeLeagueResult = component(
  { width: 600, height: 200, controllers: { ...resultPages, win_num: ['no streak', 'streak'] } },
  <>
    <SideGround />
    <ItemPvpEndRole name="item_role" left={20} top={16} />
    <Deck left={18} top={100} />
    <ItemRoleAvatar name="item_player" left={396} top={-28} scale={0.36} hidden />
    <ItemStoneFigthShow
      name="item_stone"
      left={362}
      top={22}
      scale={0.6}
      show={{ is_has_stone: 'gem shown' }}
    />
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
