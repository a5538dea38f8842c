/*
 * Writes the manifest of an update beside its zip file, with the address given, a SHA-256 checksum
 * and a signature made with the private key.
 */
import { createHash, sign } from 'node:crypto'
import { readFileSync, writeFileSync } from 'node:fs'
import { basename } from 'node:path'

// UPDATE_PRIVATE_KEY="$(cat key.pem)" node scripts/updateManifest.mjs 1.0.1.zip https://updates.example.com/1.0.1.zip
const [file, url] = process.argv.slice(2)
const key = process.env.UPDATE_PRIVATE_KEY
if (!file || !url || !key) {
  console.error('This takes the zip file, the address at which it will lie, and the key in UPDATE_PRIVATE_KEY.')
  process.exit(1)
}

/**
 * The checksum and the signature cover these same bytes, so any change to the zip calls for a new
 * manifest.
 */
const bundle = readFileSync(file)
const manifest = {
  bundleId: basename(file, '.zip'),
  url,
  checksum: createHash('sha256').update(bundle).digest('hex'),
  signature: sign('sha256', bundle, key).toString('base64'),
}
/**
 * `1.0.1.zip` becomes `1.0.1.json`; a name without `.zip` just gets `.json` added.
 */
const target = file.replace(/(\.zip)?$/, '.json')
writeFileSync(target, `${JSON.stringify(manifest, null, 2)}\n`)
console.info(`The manifest of ${manifest.bundleId} lies in ${target}.`)
