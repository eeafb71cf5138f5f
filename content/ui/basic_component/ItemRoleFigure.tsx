import { component } from '#views'
import { HEAD_HEIGHT, roleBody, roleHead } from '../../art/roleFigure'
import { wiggle } from '../theme/motion'

/** The player's figure. Each loader shows the piece that is worn at its position. */
export const ItemRoleFigure = component(
  {
    width: 140,
    height: 190,
    controllers: { sex: ['man', 'woman'] },
    transitions: { cheer: wiggle() },
    sample: [{}, { pages: { sex: 'woman' } }],
  },
  <>
    <loader name="loader_6" left={-8} top={118} width={52} height={52} />
    <image fill src={roleBody()} />
    <loader name="loader_4" left={37} top={152} width={32} height={32} />
    <loader name="loader_4_other" left={71} top={152} width={32} height={32} />
    <loader name="loader_3" left={32} top={78} width={76} height={76} />
    <image
      left={0}
      top={0}
      width={140}
      height={HEAD_HEIGHT}
      src={roleHead('man')}
      on={{ sex: { woman: { src: roleHead('woman') } } }}
    />
    <loader name="loader_2" left={36} top={37} width={68} height={68} />
    <loader name="loader_1" left={32} top={-16} width={76} height={76} />
    <loader name="loader_5" left={92} top={92} width={50} height={50} />
  </>,
)
