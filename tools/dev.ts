import { buildContent, CONTENT } from './content'
import { live } from './live'
import { serve } from './serve'

/** Serves the game from its sources; the page follows every change of them. */
await buildContent()
await serve([CONTENT], live)
