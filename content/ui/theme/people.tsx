import type { BoxProps, Label } from '#views'
import { plate } from '../../art/frames'
import type { Tint } from '../../theme'
import { Caption } from './texts'

/** A word on a small coloured plate. */
export const Tag = ({
  tint,
  text,
  width = 116,
  textName,
  ...box
}: BoxProps & { tint: Tint; text?: Label; textName?: string }) => (
  <stack width={width} height={34} {...box}>
    <image fill src={plate(tint)} />
    <Caption name={textName} text={text} size={19} left={6} right={6} top={0} bottom={4} />
  </stack>
)

export const relations = ['none', 'master', 'apprentice'] as const

/** What somebody is to the player, by the controller `apprentice` with `relations`. */
export const RelationMark = () => (
  <stack show={{ apprentice: ['master', 'apprentice'] }}>
    <Tag tint="gold" text={['师父', 'Master']} show={{ apprentice: 'master' }} />
    <Tag tint="green" text={['徒弟', 'Apprentice']} show={{ apprentice: 'apprentice' }} />
  </stack>
)
