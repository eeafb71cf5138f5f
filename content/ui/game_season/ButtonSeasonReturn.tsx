import { icon } from '../../art/icons'
import { mark } from '../../art/marks'
import { captionButton } from '../theme/buttons'

/** Leads back to where the player stands on the road, and points there. */
export const ButtonSeasonReturn = captionButton({
  tint: 'blue',
  width: 128,
  controllers: { way: ['up', 'down'] },
  children: (
    <>
      <image src={icon('trophy', 38)} />
      <image src={mark('up')} on={{ way: { down: { src: mark('down') } } }} />
    </>
  ),
})
