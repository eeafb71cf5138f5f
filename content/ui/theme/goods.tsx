import { Body, Note } from './texts'

/**
 * What a good is called, and under it how many are left: on every card of every shop. A long name is written smaller, since
 * two lines and the rest would stand out of the card.
 */
export const GoodsName = ({ stock, width = 172 }: { stock: string; width?: number }) => (
  <column live justify="center" align="center" height={58}>
    <Body
      name="txt_name"
      sample={['进化石', 'Evolution Stone']}
      size={22}
      align="center"
      width={width}
      height={32}
      most={32}
    />
    <Note name={stock} sample={['剩余 2/3', '2/3 left']} size={20} align="center" width={width} height={26} />
  </column>
)
