import type { BoxProps, Label } from '#views'
import { type Tint, theme } from '../../theme'
import { Note } from './texts'

/** What somebody or something is, in a word beside a lamp: on a plate it would look like a button. */
export const Tag = ({
  tint,
  text,
  width = 116,
  textName,
  ...box
}: BoxProps & { tint: Tint; text?: Label; textName?: string }) => (
  <row live gap={6} justify="center" width={width} height={34} {...box}>
    <graph width={14} height={14} radius={7} color={theme.tints[tint][1]} />
    <Note name={textName} text={text} size={20} color={theme.tints[tint][2]} />
  </row>
)

export const relations = ['none', 'master', 'apprentice'] as const

/** What somebody is to the player, by the controller `apprentice` with `relations`. */
export const RelationMark = () => (
  <stack show={{ apprentice: ['master', 'apprentice'] }}>
    <Tag tint="gold" text={['师父', 'Mentor']} show={{ apprentice: 'master' }} />
    <Tag tint="green" text={['徒弟', 'Apprentice']} show={{ apprentice: 'apprentice' }} />
  </stack>
)
