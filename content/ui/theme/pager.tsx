import { type ComponentSource, component } from '#views'
import { ButtonLeft } from '../basic_component/ButtonLeft'
import { ButtonRight } from '../basic_component/ButtonRight'
import { Body } from './texts'

/** Page of total with an arrow to each side; the names of its children differ. */
export const pager = (text: string, left: string, right: string, width = 260): ComponentSource =>
  component(
    { width, height: 62 },
    <row justify="center" gap={10}>
      <ButtonLeft name={left} />
      <Body name={text} sample="1/12" align="center" width={110} height={40} />
      <ButtonRight name={right} />
    </row>,
  )
