import { component } from '#views'
import { holeFrame, holeRing } from './art'

const bordered = { state_black: 'on', state_border_type: ['thin', 'thick', 'shining'] }

const shine = ['img_frame', 'img_cricle'].flatMap(child => [
  { child, property: 'alpha' as const, ms: 500, from: [1], to: [0.45] },
  { child, property: 'alpha' as const, at: 500, ms: 500, from: [0.45], to: [1] },
])

/** The border of a hole in the mask: a frame, or a ring. */
export const ViewGuideMask = component(
  {
    width: 120,
    height: 120,
    controllers: { state_black: ['off', 'on'], state_border_type: ['none', 'thin', 'thick', 'shining'] },
    transitions: { shine: { auto: -1, page: ['state_border_type', 'shining'], steps: shine } },
  },
  <>
    <image
      name="img_frame"
      left={-4}
      right={-4}
      top={-4}
      bottom={-4}
      src={holeFrame(7)}
      show={bordered}
      on={{ state_border_type: { thin: { src: holeFrame(3) } } }}
    />
    <image name="img_cricle" left={0} top={0} src={holeRing()} show={bordered} />
  </>,
)
