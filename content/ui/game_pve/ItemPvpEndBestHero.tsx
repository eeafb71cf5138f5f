import { component } from '#views'
import { capsule } from '../../art/frames'
import { icon } from '../../art/icons'
import { theme } from '../../theme'
import { ProgressCommon } from '../basic_component/ProgressCommon'
import { Caption } from '../theme/texts'

/** The player's hero that dealt the most damage. */
export const ItemPvpEndBestHero = component(
  { width: 600, height: 68 },
  <row fill gap={12} padding={[0, 24, 0, 24]}>
    <image fill src={capsule()} />
    <Caption text={['最佳', 'Best']} size={28} color={theme.tints.gold[0]} />
    <loader name="loader_icon" width={60} height={60} sample={icon('ninja', 70)} />
    {/* After a victory it also stands beside the cup, on the edge of the banner. */}
    <loader name="loader_winner" left={404} top={-838} width={156} height={156} />
    <ProgressCommon name="progress_share" grow={1} sample={{ title: ['伤害占比 46%', 'Damage 46%'] }} />
  </row>,
)
