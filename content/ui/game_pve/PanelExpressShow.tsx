import { component } from '#views'
import { bubble } from '../../art/frames'

/** A bubble in which an emote plays. */
export const PanelExpressShow = component(
  { width: 124, height: 120 },
  <>
    <image fill src={bubble('light')} />
    <graph name="itemExpression" center width={2} height={2} />
  </>,
)
