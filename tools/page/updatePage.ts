import type { Plugin } from 'vite'
import { bridgeSettings } from '../../src/platform/native/bridgeSettings'

const asText = (text: string): string =>
  text.replaceAll('&', '&amp;').replaceAll('<', '&lt;').replaceAll('"', '&quot;')

/** "Please update in the store where you got this app": shown as long as `apkURL` names no address. */
const NO_ADDRESS = '请在下载本应用的商店中更新'

/** Where the newest app lies. A tap opens it, and who can't open it here may copy it. */
const linkTo = (address: string): string => `<a href="${asText(address)}">${asText(address)}</a>`

/** Adds the page that an Android shell shows when it is too old for the game. */
export const updatePage: Plugin = {
  name: 'update-page',
  generateBundle() {
    const source = `<!doctype html>
<html lang="zh">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>英雄塔防</title>
<body style="margin: 0; font: 18px sans-serif; text-align: center">
<p style="margin: 0; padding: 24px; background: #d8342c; color: #fff">您的应用需要更新，请复制以下链接到浏览器内下载！</p>
<p style="padding: 24px; overflow-wrap: anywhere; user-select: all">${bridgeSettings.apkURL ? linkTo(bridgeSettings.apkURL) : NO_ADDRESS}</p>
`
    this.emitFile({ type: 'asset', fileName: 'update.html', source })
  },
}
