import { component } from '#views'
import { star } from '../../art/marks'
import { Count } from '../theme/texts'

const counts = ['1', '2', '3', '4', '5']

/** A guild's grade with its stars. */
export const ItemUnionDanLoader = component(
  { width: 140, height: 140, controllers: { stars: counts } },
  <>
    <loader name="loader_dan" center="x" top={0} width={108} height={108} />
    <Count name="txt_sub" sample="II" size={24} align="center" left={0} right={0} top={74} height={32} />
    <row left={0} right={0} bottom={0} justify="center">
      {counts.map((_, at) => (
        <stack>
          <image src={star('grey')} />
          <image src={star()} show={{ stars: counts.slice(at) }} />
        </stack>
      ))}
    </row>
  </>,
)
