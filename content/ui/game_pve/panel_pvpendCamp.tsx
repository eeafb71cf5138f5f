import { component } from '#views'
import { theme } from '../../theme'
import { ItemRoleAvatar } from '../basic_component/ItemRoleAvatar'
import { ProgressCommon } from '../basic_component/ProgressCommon'
import { Medals, PlayerSide, resultPages, WornGem } from '../theme/results'
import { Count } from '../theme/texts'

/** One of two partners, and their share of the damage. */
export const panel_pvpendCamp = component(
  { width: 600, height: 200, controllers: resultPages },
  <>
    <PlayerSide />
    <ItemRoleAvatar name="item_player" left={452} top={-34} scale={0.58} hidden />
    <WornGem />
    <column right={18} top={114} width={122} gap={2}>
      <Count text={['伤害', 'Damage']} size={20} align="center" height={26} color={theme.tints.gold[0]} />
      <ProgressCommon name="progress_harm" width={122} pages={{ tint: 'red' }} sample={{ title: '62%' }} />
    </column>
    <Medals />
  </>,
)
