import type { CommonProps, Picture } from '#views'
import { HOSTED, hosted } from '../../art/hosts'
import type { HeroName } from '../../heroes'

type HostProps = CommonProps & { hero: HeroName; thing: string | Picture; height?: number }

/** A hero with what a page or a dialog is about: somebody to meet, where else a thing would lie alone. */
export const Host = ({ hero, thing, height = HOSTED.height, ...place }: HostProps) => (
  <image
    src={hosted(hero, thing)}
    width={(HOSTED.width * height) / HOSTED.height}
    height={height}
    {...place}
  />
)

/** Who stands at the foot of a list or a card, where a long phone has room for them: the panel asks `standBelow`. */
export const HostBelow = (props: HostProps) => <Host name="host" center="x" {...props} />
