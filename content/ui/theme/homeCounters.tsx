import type { Children } from '#views'

/** Three of them fill a line of home's strip. */
export const COUNTER = { width: 194, height: 58 } as const

/** A picture on the left, and two short lines beside it. The strip is their ground, so that they stay calm. */
export const HomeCounter = ({ picture, children }: { picture: Children; children: Children }) => (
  <row fill gap={4} padding={[0, 4, 0, 4]}>
    {picture}
    <column grow={1} gap={0}>
      {children}
    </column>
  </row>
)
