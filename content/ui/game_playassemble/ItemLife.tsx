import { component } from '#views'
import { icon } from '../../art/icons'

export const ItemLife = component(
  { width: 60, height: 60, controllers: { life: ['left', 'lost'] } },
  <image
    fill
    src={icon('red-heart', 60)}
    on={{ life: { lost: { src: icon('broken-heart', 60), grayed: true, alpha: 0.6 } } }}
  />,
)
