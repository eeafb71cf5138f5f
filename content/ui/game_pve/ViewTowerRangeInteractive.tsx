import { component } from '#views'
import { glow, groundShadow } from '../../art/backgrounds'
import { theme } from '../../theme'
import { LevelBadge, LevelNumber, levels } from '../theme/mergeLevels'

const badge = { left: 24, bottom: -2 }

/** The lifted hero that follows the finger. */
export const ViewTowerRangeInteractive = component(
  { width: 140, height: 150, controllers: { level: levels } },
  <>
    <image left={0} top={0} src={glow(theme.colours.white, 140)} />
    <image center="x" bottom={22} src={groundShadow(88)} />
    <graph name="bonePos" left={70} top={118} width={1} height={1} />
    <LevelBadge {...badge} />
    <LevelNumber name="mix_level" {...badge} />
  </>,
)
