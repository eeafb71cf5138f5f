import { component } from '#views'
import { capsule } from '../../art/frames'
import { Caption } from '../theme/texts'

/** Viewers see by which id they find the streamer. */
export const ItemLiveID = component(
  { width: 200, height: 36, passThrough: true },
  <>
    <image fill src={capsule()} alpha={0.7} />
    <Caption name="txt_id" sample="ID:30000041" size={20} fill />
  </>,
)
