import type { BoxProps } from '#views'
import { plate } from '../../art/frames'
import { Caption } from './texts'

/** At the corner of what the player hasn't seen yet. Its children are another ground for the word. */
export const NewMark = ({ children = <image fill src={plate('red')} />, ...box }: BoxProps) => (
  <stack width={62} height={32} {...box}>
    {children}
    <Caption text={['新', 'NEW']} size={18} width={54} height={24} margin={[0, 0, 2, 0]} />
  </stack>
)
