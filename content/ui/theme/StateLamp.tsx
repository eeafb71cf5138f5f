import type { BoxProps, SampleText } from '#views'
import { theme } from '../../theme'
import { Caption } from './texts'

const { tints } = theme

export const STATES = ['maintenance', 'smooth', 'busy', 'full'] as const
const COLOURS = [tints.grey[1], tints.green[1], tints.gold[1], tints.red[1]]

interface StateProps extends BoxProps {
  controller: string
  textName: string
  sample?: SampleText
}

/** How a zone is doing, in a word and a colour. */
export const StateLamp = ({ controller, textName, sample = 'servechoose_state_1', ...box }: StateProps) => (
  <stack width={116} height={42} align="stretch" {...box}>
    {STATES.map((state, i) => (
      <graph fill color={COLOURS[i]} radius={21} show={{ [controller]: state }} />
    ))}
    <Caption name={textName} size={22} sample={sample} margin={[0, 6, 0, 6]} />
  </stack>
)
