import { component } from '#views'
import { glow } from '../../art/backgrounds'
import { icon } from '../../art/icons'
import { theme } from '../../theme'
import { ItemBoneBase } from './ItemBoneBase'

/** Banner that flashes when the duel figure reaches a level and casts its skill. */
export const ItemReleaseDuelPlayerSkill = component(
  { width: theme.stage.width, height: 180, passThrough: true },
  <>
    <image center src={glow()} width={260} height={260} />
    <ItemBoneBase name="loader_animontion" center scale={0.4} />
    <loader name="loader_player_skill" center width={140} height={140} sample={icon('comet', 140)} />
  </>,
)
