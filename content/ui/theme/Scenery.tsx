import type { Picture } from '#views'
import { theme } from '../../theme'
import { Backdrop } from './Page'

/** A painted scene behind a whole screen, as high as the tallest one. Code gives `loader_bg` its address. */
export const Scenery = ({ sample }: { sample: Picture }) => (
  <>
    <Backdrop name="day" />
    <loader
      name="loader_bg"
      center
      width={theme.stage.width}
      height={theme.tallest}
      mode="fill"
      sample={sample}
    />
  </>
)
