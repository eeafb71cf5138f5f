import { component } from '#views'
import { ItemContainer } from '../basic_component/ItemContainer'
import { ProgressCommon } from '../basic_component/ProgressCommon'
import { battleBars, punch, showFor } from '../theme/battle'
import { Clock } from '../theme/Clock'
import { riseAndFade } from '../theme/motion'
import { Lacking } from '../theme/texts'
import { ProgressMythicTask } from './ProgressMythicTask'

const BAR = { left: 18, top: battleBars.top + 36, width: 604 }

/** The time that is left, the key's tasks, and the bar on which the scene skills come. */
export const ItemMythicUp = component(
  {
    width: 640,
    height: 170,
    passThrough: true,
    transitions: {
      decreaseTime: [
        ...showFor('text_deducted', 1200),
        ...riseAndFade({ child: 'text_deducted', ms: 1200 }),
        ...punch('text_time'),
      ],
    },
  },
  <>
    <Clock picture="hourglass-not-done" />
    <list
      name="list_task"
      of={ProgressMythicTask}
      layout="row"
      gap={8}
      scroll={false}
      selection="none"
      left={18}
      top={battleBars.top + 2}
      width={604}
      height={30}
      touchable={false}
      sample={3}
    />
    <ProgressCommon name="progress_lastTime" {...BAR} height={24} pages={{ tint: 'gold' }} />
    <ItemContainer name="marks" {...BAR} top={BAR.top - 6} height={36} touchable={false} />
    <graph name="click" {...BAR} top={battleBars.top} height={66} />
    <Lacking
      name="text_deducted"
      sample="-00:08"
      size={40}
      right={70}
      top={76}
      width={150}
      height={52}
      touchable={false}
      hidden
    />
  </>,
)
