import type { BoxProps } from '#views'

/** How much of the screen home's bars cover. */
export const homeBars = { top: 132, bottom: 120 } as const

/** The room that a page of home has between the two bars. Its ground may fill the whole screen. */
export const BetweenBars = ({ children, ...box }: BoxProps) => (
  <column left={0} right={0} top={homeBars.top} bottom={homeBars.bottom} {...box}>
    {children}
  </column>
)
