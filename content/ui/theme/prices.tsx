import type { LayoutProps, Show } from '#views'
import { button } from '../../art/frames'
import { theme } from '../../theme'
import { platforms } from './pages'
import { Caption, Note } from './texts'

interface PriceTag extends LayoutProps {
  /** Names of the price and of the former, struck-out price. */
  usual: [price: string, former: string]
  /** The same where prices are counted in tokens. */
  tokens: [price: string, former: string]
  /** The controller that tells which of the two holds. */
  controller: string
  /** When there is a former price. */
  former: Show
  show?: Show
}

/** A price on a card that is itself the button, with the former price above it. */
export const priceTag = ({ usual, tokens, controller, former, show, ...layout }: PriceTag) => (
  <column width={150} gap={0} {...layout}>
    <stack height={30}>
      {[usual, tokens].map(([, name], i) => (
        <Note
          key={name}
          name={name}
          sample="¥30"
          align="center"
          width={90}
          height={30}
          show={{ ...former, ...show, [controller]: platforms[i]! }}
        />
      ))}
      <graph center width={64} height={3} color={theme.tints.red[1]} show={{ ...former, ...show }} />
    </stack>
    <stack height={66}>
      <image fill src={button('green')} show={show} />
      {[usual, tokens].map(([name], i) => (
        <Caption
          key={name}
          name={name}
          sample="¥6"
          size={28}
          width={130}
          height={44}
          margin={[0, 0, 8, 0]}
          show={{ ...show, [controller]: platforms[i]! }}
        />
      ))}
    </stack>
  </column>
)
