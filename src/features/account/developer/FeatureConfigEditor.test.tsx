/*
 * Walks the editor through a refused and an accepted edit, with the backend calls and the
 * browser's alert replaced by spies.
 */
import { expect, test, vi } from 'vitest'
import { apiService } from '#/api/apiService.ts'
import { featureConfigClient } from '#/features/account/developer/featureConfigClient.ts'
import { FeatureConfigEditor } from '#/features/account/developer/FeatureConfigEditor.tsx'
import { renderInApp } from '../../../../tests/helpers/renderInApp.tsx'

test('settings are saved for their role once they are valid, and the guest’s are loaded', async () => {
  const entry = { feature: 'jobs', isEnabled: true, config: {}, tenantId: 100, channel: 'mobile', roleId: 2 }
  // The reply must be truthy, since the editor neither reloads nor alerts without one.
  const save = vi.spyOn(featureConfigClient, 'updateFeatureConfig').mockResolvedValue(entry)
  const reload = vi.spyOn(apiService, 'fetchFeatureConfigurationsAsGuest').mockResolvedValue([])
  const alert = vi.spyOn(window, 'alert').mockReturnValue()
  const screen = await renderInApp(<FeatureConfigEditor entry={entry} />)
  await screen.getByRole('button', { name: 'Edit JSON' }).click()
  const update = screen.getByRole('button', { name: 'Update' })
  // The text breaks off after the colon, so parsing throws and nothing is sent. The text field
  // stays open for the second attempt.
  await screen.getByRole('textbox').fill('{"tabs": ')
  await update.click()
  expect(save).not.toHaveBeenCalled()
  await screen.getByRole('textbox').fill('{"tabs": 2}')
  await update.click()
  // The alert is the last step of a save, so once it has come the reload has been started too.
  await vi.waitFor(() => expect(alert).toHaveBeenCalledWith('Updated'))
  expect(save).toHaveBeenCalledExactlyOnceWith({ tabs: 2 }, 100, 'jobs', 'mobile', 2)
  expect(reload).toHaveBeenCalledOnce()
})
