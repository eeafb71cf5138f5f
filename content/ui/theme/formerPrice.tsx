import type { BoxProps } from '#views'
import { theme } from '../../theme'
import { Note } from './texts'

/** What a thing cost before, struck through; it stands above the button. */
export const FormerPrice = (box: BoxProps) => (
  <stack height={32} {...box}>
    <Note name="txt_original_price" sample="¥18" size={24} align="center" width={164} height={32} />
    <graph width={70} height={2} color={theme.tints.red[1]} rotation={-6} />
  </stack>
)
