import { component } from '#views'
import { cell } from '../../art/frames'
import { icon } from '../../art/icons'
import { CellPicture } from '../theme/cells'
import { numbered, pageLooks } from '../theme/pages'
import { Count } from '../theme/texts'

const levels = numbered('level', 5)
const COLOURS = ['green', 'blue', 'purple', 'orange', 'red'] as const

/** A piece of equipment in the colour of its level. */
export const ItemPveEquipIcon = component(
  { width: 92, height: 92, controllers: { level: levels } },
  <>
    <image
      fill
      src={cell('green')}
      on={pageLooks('level', levels, (_, at) => ({ src: cell(COLOURS[at]) }))}
    />
    <CellPicture name="loader_icon" sample={icon('dagger', 76)} />
    <Count
      text={['1', '1']}
      size={24}
      right={7}
      bottom={6}
      width={24}
      height={28}
      on={pageLooks('level', levels, (_, at) => ({ text: [`${at + 1}`, `${at + 1}`] }))}
    />
  </>,
)
