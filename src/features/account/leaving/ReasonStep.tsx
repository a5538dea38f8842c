/*
 * Builds the one-field form that both the deactivation and the deletion use to ask for a reason.
 * Callers supply the texts, the header and proceed, which receives the typed reason and says where
 * to go next.
 */
import type { ComponentProps } from 'react'
import type { HeaderProps } from '#/components/page/headerProps.ts'
import { settingsHeader } from '#/features/account/settingsHeader.ts'
import { SettingsStep } from '#/features/account/SettingsStep.tsx'

interface ReasonStepProps {
  className: string
  header: Partial<HeaderProps> & { screenName: string }
  title: string
  text: string
  /** Typed on an earlier visit. */
  reason?: string
  label: string
  buttonText: string
  /**
   * Its result is whatever the save of SettingsStep may return, so a change there shows up as a
   * type error in the callers.
   */
  proceed: (reason: string) => ReturnType<ComponentProps<typeof SettingsStep>['save']>
}

/**
 * The most characters the validation lets through.
 */
const longest = 255

/** Asks why the user leaves. */
export function ReasonStep(props: ReasonStepProps) {
  // What is left in box is title and text, which go to the step unchanged.
  const { className, header, reason = '', label, buttonText, proceed, ...box } = props
  return (
    <SettingsStep
      className={`feature ${className}`}
      header={settingsHeader(header.screenName, header)}
      {...box}
      fields={[
        {
          name: 'reason',
          label,
          isMultiline: true,
          minRows: 3,
          validationType: 'string',
          validations: [{ type: 'required' }, { type: 'max', params: [longest] }],
        },
      ]}
      initialValues={{ reason }}
      isDirty={false}
      save={(values) => proceed(values.reason)}
      submitButton={{ buttonText }}
    />
  )
}
