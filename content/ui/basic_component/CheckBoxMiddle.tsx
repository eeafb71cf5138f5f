/*
 * The variant of the labelled box that centres box and words together.
 */
import { labelledBox } from './CheckBoxCommon'

export const CheckBoxMiddle = labelledBox('middle')
