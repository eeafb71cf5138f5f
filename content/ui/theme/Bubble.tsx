import type { BoxProps } from '#views'
import { bubble } from '../../art/frames'
import { pointer } from '../../art/marks'

/**
 * A small view beside what was tapped. The room around its sheet keeps it off the screen's edge, and is for its pointer: the
 * scene shows the one that reaches the tapped thing, and puts it there (`pointAt`).
 */
export const Bubble = ({ children, padding = 16, gap, ...box }: BoxProps) => (
  <column padding={[14, 12, 14, 12]} {...box}>
    <image left={12} right={12} top={14} bottom={14} src={bubble('light')} />
    <image name="points_up" left={40} top={0} src={pointer('up')} hidden />
    <image name="points_down" left={40} bottom={0} src={pointer('down')} hidden />
    <column grow={1} padding={padding} gap={gap}>
      {children}
    </column>
  </column>
)
