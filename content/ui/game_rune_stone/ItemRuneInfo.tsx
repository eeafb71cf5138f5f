import { component } from '#views'
import { theme } from '../../theme'
import { Body, Heading, Note } from '../theme/texts'
import { ItemRuneStone } from './ItemRuneStone'

/** What a rune stone is and does. */
export const ItemRuneInfo = component(
  { width: 532, height: 176 },
  <column fill gap={6}>
    <row gap={14}>
      <ItemRuneStone name="item_rune" />
      <column grow={1}>
        <Heading name="txt_name" sample="Cloud Stone of Precision" height={40} width={360} />
        <row>
          <Note name="txt_part" sample="Part: Cloud" width={200} height={28} />
          <Note name="txt_school" sample="School: Precision" width={220} height={28} />
        </row>
        <row>
          <Note name="txt_quality" sample="Quality: Sky blue" width={200} height={28} />
          <Note name="txt_score" sample="Power: 180" width={220} height={28} />
        </row>
      </column>
    </row>
    <Body
      name="txt_info"
      sample="Attack bonus +6%"
      size={24}
      color={theme.tints.green[2]}
      align="center"
      height={72}
    />
  </column>,
)
