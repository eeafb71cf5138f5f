import { progress } from '#views'
import { barFill, barGroove } from '../../art/frames'
import { Count } from '../theme/texts'

/** A task of the key, with its count. */
export const ProgressMythicTask = progress(
  { width: 196, height: 30, controllers: { state: ['open', 'done'] } },
  <>
    <image fill src={barGroove(30)} />
    <image
      name="bar"
      src={barFill('blue', 24)}
      on={{ state: { done: { src: barFill('green', 24) } } }}
      left={3}
      right={3}
      top={3}
      bottom={3}
    />
    <Count
      name="txt_taskName"
      sample={['小怪', 'Monsters']}
      size={18}
      align={undefined}
      left={12}
      top={0}
      bottom={1}
      width={94}
    />
    <Count name="txt_showValue" sample="128/130" size={18} right={12} top={0} bottom={1} width={80} />
  </>,
)
