import { rm } from 'node:fs/promises'
import { dirname, join } from 'node:path'
import { pathToFileURL } from 'node:url'
import { version } from '../package.json'
import { filesIn } from './building/cache'
import { whyFailed } from './building/causes'
import { made } from './building/crew'
import { ageOf, CONTENT, forgetOld, isMade, take } from './building/jobs'
import { endProgress, showPercent } from './building/progress'
import { LISTS, PUBLISHED, publishedNames, resourceMap } from './building/publish'
import { type Job, jobs, keyFor, publishedKey, publishing } from './building/work'
import { writeFirst } from './tables/first'
import { CLASSES } from './views/ids'
import { buildViews, packagesWithSources } from './views/packages'

export { CONTENT }

/** A job counts in the percentage as so many packages do, since it takes about as long. */
const JOB_STEPS = 10
/** A file that is still a draft after so long belongs to a build that was cut off. */
const DRAFT_MS = 60_000

/**
 * Builds what no work tree has built yet. What is wrong in one place keeps nothing else from being built. Whoever plays on
 * this machine needs no published files, and takes only those that exist already.
 */
export async function buildContent({ isPublished = false } = {}): Promise<void> {
  const errors: string[] = []
  const writers = new Map<string, string>()
  const outcome = async (name: string, files: Promise<string[]>): Promise<void> => {
    for (const file of (await files.catch(error => void errors.push(`${name}: ${error?.stack ?? error}`))) ??
      []) {
      if (writers.has(file)) errors.push(`${file} is made both by ${writers.get(file)} and by ${name}`)
      writers.set(file, name)
    }
  }
  const all = jobs()
  const steps = all.length * JOB_STEPS + packagesWithSources().length
  const step = showPercent('Drawing the game', isPublished ? steps * 2 : steps)
  step(0)

  const publishedFiles = async (name: string, key: string, steps: number): Promise<string[]> => {
    const published = publishedKey(key)
    if (isPublished) {
      if (!isMade(published)) await made(publishing(key))
      step(steps)
    }
    return isMade(published) ? take(publishing(name), published) : []
  }
  const bring = async (job: Job): Promise<string[]> => {
    const known = keyFor(job)
    const key = isMade(known) ? known : (await made(job.name)).key
    const files = await take(job.name, key)
    step(JOB_STEPS)
    return [...files, ...(await publishedFiles(job.name, key, JOB_STEPS))]
  }
  const bringViews = async (): Promise<string[]> => {
    const { files, packages, errors: found } = await buildViews(() => step(1))
    errors.push(...found)
    const published = await Promise.all(packages.map(({ name, key }) => publishedFiles(name, key, 1)))
    return [...files, ...published.flat()]
  }
  await Promise.all([outcome('views', bringViews()), ...all.map(job => outcome(job.name, bring(job)))])
  endProgress()
  if (errors.length) throw whyFailed(errors)
  const names = resourceMap(await publishedNames(writers.keys()))
  await outcome('first configuration', writeFirst(join(CONTENT, 'resource'), version, names))
  for (const folder of [CONTENT, LISTS, dirname(CLASSES)])
    for (const file of await filesIn(folder))
      if (!writers.has(file) && (isPublished || !isPublishedFile(file)) && !(await isBeingWritten(file)))
        await rm(file, { force: true })
  await forgetOld()
}

/** Only a build that publishes tidies these up: another one may run beside it, and misses none of them. */
const isPublishedFile = (file: string): boolean => [LISTS, PUBLISHED].includes(dirname(file))

/** By another build that runs beside this one. */
const isBeingWritten = async (file: string): Promise<boolean> =>
  file.endsWith('.draft') && (await ageOf(file)) < DRAFT_MS

if (process.argv[1] && import.meta.url === pathToFileURL(process.argv[1]).href) await buildContent()
