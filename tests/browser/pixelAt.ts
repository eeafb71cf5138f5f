import type { Page } from 'playwright-core'

/** The colour that a page shows at a place, as "#rrggbb". */
export async function pixelAt(page: Page, x: number, y: number): Promise<string> {
  const png = await page.screenshot({ clip: { x, y, width: 1, height: 1 } })
  return page.evaluate(async data => {
    const image = await createImageBitmap(await (await fetch(`data:image/png;base64,${data}`)).blob())
    const context = new OffscreenCanvas(1, 1).getContext('2d')!
    context.drawImage(image, 0, 0)
    return `#${[...context.getImageData(0, 0, 1, 1).data.slice(0, 3)].map(value => value.toString(16).padStart(2, '0')).join('')}`
  }, png.toString('base64'))
}

/** By how much two pictures of one size differ in the mean, of 255. */
export function differenceOf(page: Page, pictures: readonly Buffer[]): Promise<number> {
  return page.evaluate(
    async files => {
      const [one, other] = await Promise.all(
        files.map(async data => {
          const image = await createImageBitmap(await (await fetch(`data:image/png;base64,${data}`)).blob())
          const context = new OffscreenCanvas(image.width, image.height).getContext('2d')!
          context.drawImage(image, 0, 0)
          return context.getImageData(0, 0, image.width, image.height).data
        }),
      )
      return one.reduce((sum, value, at) => sum + Math.abs(value - other[at]), 0) / one.length
    },
    pictures.map(picture => picture.toString('base64')),
  )
}
