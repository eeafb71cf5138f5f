import { button } from '#views'
import { medallion } from '../../art/frames'

/** A round button on a land. */
export const ButtonFarmTool = button(
  { width: 76, height: 76 },
  <>
    <image fill src={medallion(76)} />
    <loader name="icon" center width={52} height={52} />
  </>,
)
