import type { Children } from '#views'
import { cell } from '../../art/frames'
import type { Quality } from '../../theme'

/** Three of them fill a row of the home page. */
export const PLATE = { width: 200, height: 84 } as const

/** A picture on the left, and two short lines beside it. */
export const HomePlate = ({
  colour,
  picture,
  children,
}: {
  colour: Quality
  picture: Children
  children: Children
}) => (
  <row fill gap={2} padding={[4, 10, 10, 6]}>
    <image fill src={cell(colour)} />
    {picture}
    <column grow={1} gap={0}>
      {children}
    </column>
  </row>
)
