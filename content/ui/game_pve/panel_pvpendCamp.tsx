import { component } from '#views'
import { theme } from '../../theme'
import { ItemRoleAvatar } from '../basic_component/ItemRoleAvatar'
import { ProgressCommon } from '../basic_component/ProgressCommon'
import { Medals, PlayerSide, resultPages } from '../theme/results'
import { Count } from '../theme/texts'
import { ItemStoneFigthShow } from './ItemStoneFigthShow'

/** One of two partners, and their share of the damage. */
export const panel_pvpendCamp = component(
  { width: 600, height: 200, controllers: resultPages },
  <>
    <PlayerSide />
    <ItemRoleAvatar name="item_player" left={358} top={-22} scale={0.33} hidden />
    <ItemStoneFigthShow
      name="item_stone"
      left={324}
      top={22}
      scale={0.6}
      show={{ is_has_stone: 'gem shown' }}
    />
    <column right={18} top={108} width={122} gap={4}>
      <Count text={['伤害', 'Damage']} size={20} align="center" height={26} color={theme.tints.gold[0]} />
      <ProgressCommon name="progress_harm" width={122} pages={{ tint: 'red' }} sample={{ title: '62%' }} />
    </column>
    <Medals right={14} top={-12} />
  </>,
)
