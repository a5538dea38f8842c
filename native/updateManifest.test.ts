import { execFileSync } from 'node:child_process'
import { createHash, createPublicKey, verify } from 'node:crypto'
import { mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { expect, test } from 'vitest'

test('a phone takes what the command has signed', () => {
  const folder = mkdtempSync(join(tmpdir(), 'update-'))
  const bundle = Buffer.from('the web files')
  writeFileSync(join(folder, '1.0.1.zip'), bundle)
  const privateKey = readFileSync('backend/development-only-key.pem', 'utf8')
  const url = 'https://updates.example.com/1.0.1.zip'
  execFileSync('node', ['scripts/updateManifest.mjs', join(folder, '1.0.1.zip'), url], {
    env: { ...process.env, UPDATE_PRIVATE_KEY: privateKey },
  })
  const manifest = JSON.parse(readFileSync(join(folder, '1.0.1.json'), 'utf8')) as Record<string, string>
  rmSync(folder, { recursive: true })
  expect(manifest).toMatchObject({
    bundleId: '1.0.1',
    url,
    checksum: createHash('sha256').update(bundle).digest('hex'),
  })

  // An iPhone reads a signature of one line only.
  expect(manifest.signature).toMatch(/^[\w+/]+=*$/)
  expect(verify('RSA-SHA256', bundle, createPublicKey(privateKey), Buffer.from(manifest.signature!, 'base64'))).toBe(
    true,
  )
})
