import type { CommonProps, Picture } from '#views'
import { HOSTED, hosted } from '../../art/hosts'
import type { HeroName } from '../../heroes'

/** A hero with what a page or a dialog is about: somebody to meet, where else a thing would lie alone. */
export const Host = ({
  hero,
  thing,
  height = HOSTED.height,
  ...place
}: CommonProps & { hero: HeroName; thing: string | Picture; height?: number }) => (
  <image
    src={hosted(hero, thing)}
    width={(HOSTED.width * height) / HOSTED.height}
    height={height}
    {...place}
  />
)
