/*
 * Shows one feature's settings in two views that share a single JSON text. The tree parses that
 * text and passes each edit to save; the text view changes the text freely until Update parses it
 * and calls the same save. From there the settings go to the backend, and after a successful reply
 * the guest's configuration is fetched again.
 */
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import TextField from '@mui/material/TextField'
import { JsonEditor } from 'json-edit-react'
import { useState } from 'react'
import { apiService } from '#/api/apiService.ts'
import { configurationUpdate } from '#/api/loadFeatureConfigurations.ts'
import { AppTypography } from '#/components/text/AppTypography.tsx'
import { featureConfigClient } from '#/features/account/developer/featureConfigClient.ts'
import type { FeatureConfig } from '#/lib/records/featureConfig.ts'

const saveFeatureConfig = async (config: object, entry: FeatureConfig) => {
  // Defaults stand in for undefined parts, because the address of the update has a place for each
  // of them.
  const { tenantId = 0, feature, channel = '', roleId = 0 } = entry
  const saved = await featureConfigClient.updateFeatureConfig(config, tenantId, feature, channel, roleId)
  // An empty reply counts as not saved: no reload and no message. The reload below is not awaited,
  // so the message does not depend on it.
  if (!saved) return
  // The client reports a failure by itself.
  apiService.fetchFeatureConfigurationsAsGuest(tenantId, configurationUpdate).catch(() => undefined)
  window.alert('Updated')
}

/** One feature's settings: a tree in which each edit is saved at once, or a text that is saved as a whole. */
export function FeatureConfigEditor({ entry }: { entry: FeatureConfig }) {
  // Read once, at mounting. A later entry reaches the text only if React mounts the editor anew.
  const [text, setText] = useState(() => JSON.stringify(entry.config, null, 2))
  const [isText, setIsText] = useState(false)

  const save = (config: object) => {
    // The tree draws from this text, so an edit shows up in it only through this line.
    setText(JSON.stringify(config, null, 2))
    saveFeatureConfig(config, entry).catch(() => undefined)
  }
  const update = () => {
    let config: object
    try {
      config = JSON.parse(text) as object
    } catch {
      // A text such as '{"tabs": ' ends here, with the text view still open and the typing kept.
      return
    }
    // Reached only after parsing succeeded. The tree parses the text while it renders, so
    // switching to it with a broken text would throw.
    setIsText(false)
    save(config)
  }
  return (
    <Box component="section" sx={{ display: 'grid', gap: '0.75rem' }}>
      <AppTypography component="h2" variant="h3">
        {entry.feature}
      </AppTypography>
      {isText ? (
        <TextField multiline label={entry.feature} value={text} onChange={({ target }) => setText(target.value)} />
      ) : (
        <JsonEditor data={JSON.parse(text)} setData={(config) => save(config as object)} rootName="" collapse={1} />
      )}
      <Button variant="outlined" onClick={() => (isText ? update() : setIsText(true))}>
        {isText ? 'Update' : 'Edit JSON'}
      </Button>
    </Box>
  )
}
