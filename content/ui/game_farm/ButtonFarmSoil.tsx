import { button } from '#views'
import { soil } from './art'

/** The ground of a land. */
export const ButtonFarmSoil = button({ width: 280, height: 190, press: 0.98 }, <image fill src={soil()} />)
