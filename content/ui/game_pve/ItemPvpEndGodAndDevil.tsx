import { component } from '#views'
import { icon } from '../../art/icons'
import { theme } from '../../theme'
import { Amount } from '../theme/Amount'
import { Medals, PlayerSide, resultPages } from '../theme/results'
import { Caption, Count } from '../theme/texts'
import { ItemStoneFigthShow } from './ItemStoneFigthShow'

const gold = theme.tints.gold[0]
const extra = { extra: 'extra points' }

/** How a battle of gods and demons ended for one player: its points, and the total with them. */
export const ItemPvpEndGodAndDevil = component(
  { width: 600, height: 228, controllers: { ...resultPages, extra: ['none', 'extra points'] } },
  <>
    <PlayerSide />
    <ItemStoneFigthShow
      name="item_stone"
      right={36}
      top={92}
      scale={0.8}
      show={{ is_has_stone: 'gem shown' }}
    />
    <Amount
      held
      justify="end"
      right={16}
      top={18}
      width={150}
      picture={icon('glowing-star', 40)}
      text="txt_total"
      sample="540"
      size={30}
    />
    <Medals left={310} />
    <row live left={24} right={24} top={180} height={34} gap={8}>
      <Count name="txt_win_info" sample="god_vs_demon_text_battle_end_lose" />
      <Caption name="txt_score" sample="+30" size={28} color={gold} margin={[0, 16, 0, 0]} />
      <Count name="txt_extra_info" sample="god_vs_demon_text_battle_end_demon_extra" show={extra} />
      <Caption name="txt_sore_extra" sample="+10" size={28} color={gold} show={extra} />
    </row>
  </>,
)
