import { build } from 'vite'
import { portOf } from '../../server/portOf'
import { endProgress, showProgress } from '../building/progress'
import { buildContent, CONTENT } from '../content'
import { buildPage } from '../page/build'
import { SERVER, SERVER_SCRIPT } from './serverScript'

/** Builds what changed, and tells `tools/start.mjs` by which script it shall serve which folders. */
async function prepare() {
  // Before anybody waits for the rest.
  portOf(process.env.PORT || '8080')
  await buildContent()
  showProgress('Putting the game together')
  const [page] = await Promise.all([buildPage(), build(SERVER)])
  endProgress()
  return { script: SERVER_SCRIPT, folders: [page, CONTENT] }
}

await prepare().then(
  built => process.send!(built, () => process.exit()),
  error => {
    endProgress()
    console.error(`The game could not be built: ${error.message}`)
    process.exit(1)
  },
)
