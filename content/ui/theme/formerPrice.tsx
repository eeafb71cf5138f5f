import type { BoxProps } from '#views'
import { priceTag } from '../../art/priceTag'
import { theme } from '../../theme'
import { Note } from './texts'

/** What a thing cost before, struck through; it stands above the button. */
export const FormerPrice = ({
  name = 'txt_original_price',
  size = 24,
  height = 32,
  ...box
}: BoxProps & { size?: number; height?: number }) => (
  <stack forMoney height={height} {...box}>
    <Note name={name} sample="¥18" size={size} align="center" width={164} height={height} />
    <graph width={70} height={2} color={theme.tints.red[1]} rotation={-6} />
  </stack>
)

/** The tag of a bargain: `special_label` of its product. */
export const BargainTag = ({ name = 'loader_bargain', ...box }: BoxProps) => (
  <loader name={name} forMoney width={80} height={48} touchable={false} sample={priceTag('-65%')} {...box} />
)
