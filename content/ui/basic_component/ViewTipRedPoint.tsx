import { component } from '#views'
import { redPoint } from '../../art/marks'

/** Red point on buttons, tabs and entrances. */
export const ViewTipRedPoint = component(
  {
    width: 30,
    height: 30,
    passThrough: true,
    controllers: { isShow: ['hidden', 'shown'] },
  },
  <image name="img_point" src={redPoint()} show={{ isShow: 'shown' }} />,
)
