import { component } from '#views'
import { star } from '../../art/marks'

/** One star of a legend gem. */
export const ItemLegendStar = component(
  { width: 22, height: 22, passThrough: true, controllers: { awaken: ['plain star', 'awakened star'] } },
  <image src={star('gold', 22)} on={{ awaken: { 'awakened star': { src: star('red', 22) } } }} />,
)
