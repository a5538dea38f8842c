/*
 * Lists the feature settings, one editor for each entry, and lets the developer switch the role
 * they are fetched for. The list starts from the store's configuration and is then kept in local
 * state, replaced by the reply whenever a role is chosen. A switch next to the list changes the
 * tenant's component version at the backend. Saving single settings is left to the editors.
 */
import Box from '@mui/material/Box'
import FormControlLabel from '@mui/material/FormControlLabel'
import { type ChangeEvent, useState } from 'react'
import { apiService } from '#/api/apiService.ts'
import { configurationUpdate } from '#/api/loadFeatureConfigurations.ts'
import { ThemedSwitch } from '#/components/controls/ThemedSwitch.tsx'
import { FormField } from '#/components/forms/FormField.tsx'
import { Column } from '#/components/page/Column.tsx'
import { imageHeader } from '#/components/page/headers.ts'
import { PageLayout } from '#/components/page/PageLayout.tsx'
import { FeatureConfigEditor } from '#/features/account/developer/FeatureConfigEditor.tsx'
import { RoleId } from '#/lib/records/role.ts'
import { useAppSelector } from '#/store/store.ts'

/**
 * A select works with strings, so the ids are turned into strings here and back into numbers in
 * choose.
 */
const roles = (['Associate', 'Candidate', 'Guest', 'LinkedAssociate'] as const).map((label) => ({
  label,
  value: String(RoleId[label]),
}))

/** What the backend tells each role of the tenant's features, to be changed on the spot. */
export function FeatureConfigScreen() {
  const { tenantId, appConfig } = useAppSelector((state) => state.tenant)
  const stored = useAppSelector((state) => state.featureConfiguration.featureConfigs)
  const [role, setRole] = useState('')
  // The store gives only the first value; later changes there do not alter this list. Each
  // editor's key joins feature and role id, so entries of another role get fresh editors instead
  // of keeping the texts of the former ones.
  const [entries, setEntries] = useState(stored)
  const [version, setVersion] = useState(appConfig?.componentsVersion)

  const choose = (chosen: string) => {
    setRole(chosen)
    // The reply goes two ways: configurationUpdate is passed along with the request, and the
    // entries land in local state. If the request fails, the list stays as it was.
    apiService
      .fetchFeatureConfigurationsByRoleId(tenantId!, Number(chosen), configurationUpdate)
      .then(setEntries)
      // The client reports a failure by itself.
      .catch(() => undefined)
  }
  const toggleDesign = () => {
    // Version 1 becomes 2 and version 2 becomes 1; the switch counts 2 as on.
    const next = version === 1 ? 2 : 1
    // The switch is drawn from this local state, so it moves at once, without waiting for the
    // backend.
    setVersion(next)
    const record = { id: tenantId!, appConfig: { componentsVersion: next } }
    apiService.updateTenant(record).catch(() => undefined)
  }
  return (
    <PageLayout header={imageHeader('feature-config', { backPath: '/dev-support' })}>
      <Column>
        <Box sx={{ position: 'sticky', top: 0, zIndex: 1, padding: '0.75rem 0', backgroundColor: '#fff' }}>
          <FormField
            name="role"
            label="Role"
            variant="outlined"
            fieldWidth="200px"
            isSelect
            SelectProps={{ native: true }}
            selectOptions={roles}
            value={role}
            onChange={(event) => choose((event as ChangeEvent<HTMLInputElement>).target.value)}
          />
        </Box>
        <FormControlLabel
          label="Light Refresh mode"
          labelPlacement="start"
          control={
            <ThemedSwitch switchOnLabel="On" switchOffLabel="Off" checked={version === 2} onChange={toggleDesign} />
          }
          sx={{ justifyContent: 'space-between', margin: 0 }}
        />
        {entries.map((entry) => (
          <FeatureConfigEditor key={`${entry.feature} ${entry.roleId}`} entry={entry} />
        ))}
      </Column>
    </PageLayout>
  )
}
