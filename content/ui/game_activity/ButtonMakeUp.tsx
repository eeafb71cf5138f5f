import { namedCostButton } from './ButtonDrawCost'

/** Makes up for missed days. */
export const ButtonMakeUp = namedCostButton('blue')
