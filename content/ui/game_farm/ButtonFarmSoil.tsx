import { button } from '#views'
import { BED, soil } from './art'

/** The ground of a land. */
export const ButtonFarmSoil = button({ ...BED, press: 0.98 }, <image fill src={soil()} />)
