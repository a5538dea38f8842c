/*
 * Works out which features are on, and with what settings, for a tenant and a role. Each request
 * builds the list afresh from facts.configuration, laying special settings over the general ones.
 * The GET routes differ in how they come by the role: guest, an id in the path, or the user's own.
 * PATCH writes into the same nested entries that the next read merges, so a change shows at once.
 */
import { readdirSync, statSync } from 'node:fs'
import type { FeatureConfig } from '#/lib/records/featureConfig.ts'
import type { RoleName } from '#/lib/records/role.ts'
import { type Endpoints, find } from '../api.ts'
import type { Facts } from '../facts/facts.ts'
import { roleIds, roleNameOf } from '../facts/roles.ts'

/**
 * The closing slash matters: without it, resolving a name against this URL would replace "texts"
 * instead of going into it.
 */
const texts = new URL('../texts/', import.meta.url)

/** Changes with every edited text: the app then reads its texts anew instead of taking those it has kept. */
const textsVersion = () => {
  const files = readdirSync(texts, { recursive: true }).map((file) => new URL(String(file), texts))
  return String(Math.max(...files.map((file) => statSync(file).mtimeMs)))
}

/**
 * A function rather than a value, so that the version is worked out on each request and an edit
 * counts while the server runs.
 */
const defaults: Record<string, () => object> = { Localization: () => ({ i18nVersion: textsVersion() }) }

const configurationFor = (facts: Facts, tenantId: number, role: RoleName): FeatureConfig[] =>
  facts.configuration.map(({ feature, isEnabled = true, config, tenants, roles }) => {
    const tenant = tenants?.[tenantId]
    // Runs from general to specific, and later ones win. If the entry says true, the tenant false
    // and the role nothing, the feature is off, since ?? passes over what is unset. Settings merge
    // only at their top level.
    const special = [tenant, roles?.[role], tenant?.roles?.[role]]
    return {
      feature,
      isEnabled: special.reduce((enabled, other) => other?.isEnabled ?? enabled, isEnabled),
      config: Object.assign({}, defaults[feature]?.(), config, ...special.map((other) => other?.config)) as object,
      tenantId,
      channel: 'mobile',
      roleId: roleIds[role],
    }
  })

export const configurationEndpoints: Endpoints = (api, facts) => {
  api.get('/tenant/:tenantId/featureConfiguration', (c) =>
    c.json(configurationFor(facts, Number(c.req.param('tenantId')), 'guest')),
  )
  api.get('/tenant/:tenantId/featureConfiguration/:roleId', (c) =>
    c.json(configurationFor(facts, Number(c.req.param('tenantId')), roleNameOf(Number(c.req.param('roleId'))))),
  )
  api.get('/tenant/:tenantId/user/:userId/featureConfiguration', (c) => {
    const { user } = find(facts.accounts, { id: c.req.param('userId') })
    return c.json(configurationFor(facts, Number(c.req.param('tenantId')), user.role.name))
  })
  api.patch('/tenant/:tenantId/featureConfiguration/:feature/:channel/:roleId', async (c) => {
    const { tenantId, feature, roleId } = c.req.param()
    const role = roleNameOf(Number(roleId))
    const entry = find(facts.configuration, { feature })
    // Missing levels are created inside the stored entry itself, so what is set below stays in
    // facts.
    const tenant = ((entry.tenants ??= {})[Number(tenantId)] ??= {})
    const ofRole = ((tenant.roles ??= {})[role] ??= {})
    // Replaces the role's settings as a whole; its isEnabled is left alone.
    ofRole.config = await c.req.json<object>()
    return c.json(configurationFor(facts, Number(tenantId), role).find((one) => one.feature === feature))
  })
}
