import { button } from '#views'
import { roundButton } from '../../art/frames'

/** Knob of the slider. */
export const ButtonSlider = button({ width: 58, height: 58 }, <image center src={roundButton('gold', 50)} />)
