import { type MouseEvent, useRef, useState } from 'react'
import { flushSync } from 'react-dom'
import { useTranslation } from 'react-i18next'
import { object, ref, string } from 'yup'
import { isOutage } from '#/api/apiError.ts'
import { apiService } from '#/api/apiService.ts'
import type { FieldState } from '#/components/forms/fieldDescription.ts'
import { digitsField } from '#/components/forms/masks.ts'
import { joinDigits } from '#/lib/fields.ts'
import { askOnce, validationText } from '#/components/forms/schema.ts'
import { FeatureName } from '#/lib/records/featureConfig.ts'
import { ESignatureDialog } from '#/onboarding/kit/ESignatureDialog.tsx'
import { fieldHeading, FormStepPage, useConfiguredFields } from '#/onboarding/kit/FormStepPage.tsx'
import type { OnboardingProps } from '#/onboarding/kit/onboardingProps.ts'
import { initialsOf } from '#/onboarding/tax/paymentMethod.tsx'
import { store } from '#/store/store.ts'

const ns = ['onboardingPayment', 'validation', 'onboardingCommon']

const groupless = digitsField()

type AccountType = 'Checking' | 'Savings'

const start = { routingNumber: '', accountNumber: '', confirmAccountNumber: '', financialInstitution: '' }

type Account = typeof start

/** Where the pay is sent. The bank's name follows from its routing number. */
function PaymentMethodDepositStep(flow: OnboardingProps) {
  const { t } = useTranslation(ns)
  const [accountType, setAccountType] = useState<AccountType>('Checking')
  const { rules, lookUp, fillInBank, isAsking } = useBankCheck()
  const { initials } = flow.userData

  const types = [
    { value: 'Checking', name: t('directDeposit.checking') },
    { value: 'Savings', name: t('directDeposit.savings') },
  ]
  const fields = useConfiguredFields(ns, FeatureName.OnboardingDirectDeposit, {
    routingNumber: {
      subtitle: () => fieldHeading('.subtitle'),
      onChangeCallback: (event, state) => {
        groupless.onChangeCallback?.(event, state)
        lookUp(state)
      },
      // After a failure it is looked up again.
      onBlurCallback: (_event, state) => void fillInBank(state),
    },
    accountNumber: groupless,
    confirmAccountNumber: groupless,
    accountType: {
      subtitle: () => fieldHeading('.accountType'),
      toggleButtonOptions: { buttonList: types.map((type) => ({ ...type, ariaLabel: type.name })) },
      // The group knows its answer by the text on the button.
      value: types.find(({ value }) => value === accountType)?.name,
      onChange: (event) => setAccountType((event as MouseEvent<HTMLButtonElement>).currentTarget.value as AccountType),
    },
  })
  const send = (account: Account) =>
    flow.changeToNextStep({
      ...account,
      ...Object.fromEntries(
        account.routingNumber.split('').map((digit, index) => [`routingNumber${index + 1}`, digit]),
      ),
      accountType,
      checking: accountType === 'Checking',
      savings: accountType === 'Savings',
      directDeposit: true,
      initials: initialsOf(flow.userData) || initials || '',
    })
  return (
    <FormStepPage
      ns={ns}
      keys="onboardingPayment:directDeposit"
      flow={flow}
      look="detail"
      onBack={() => flow.goBack('PAYMENT_METHOD')}
      help={{
        title: t('directDeposit.whereIsMyRoutingNumber'),
        text: t('directDeposit.text'),
        buttonText: t('onboardingCommon:header.helpDialog.buttonText'),
      }}
      footer="button"
      sheet={(sheet) => (
        <ESignatureDialog
          {...sheet}
          text={t('common.dialogText')}
          buttonText={t('common.dialogButtonText')}
          signature={initials}
        />
      )}
      isDisabled={isAsking}
      form={{ fields, formValidationSchema: rules, initialValues: start }}
      onSubmit={send}
    />
  )
}

const isWhole = (routingNumber: string) => /^\d{9}$/.test(routingNumber)

const nameField = 'financialInstitution'

/** The bank, or null for a number that the backend doesn't know. An outage says nothing about it. */
const findBank = async (routingNumber: string) => {
  if (!isWhole(routingNumber)) return null
  const { tenantId } = store.getState().tenant
  const bank = await apiService.onboardingValidateRoutingNumber(tenantId!, routingNumber).catch((error: unknown) => {
    if (isOutage(error)) throw error
    return null
  })
  return typeof bank === 'object' ? bank : null
}

const useBankCheck = () => {
  // Every number is asked about, also half of one: after a failure the same one may be typed again.
  const [ask] = useState(() => askOnce(findBank))
  /** The number, and the name that stood below it when it was typed or looked up. */
  const latest = useRef<{ number?: unknown; name?: unknown }>({})
  /** The name that was filled in: it goes with its number. */
  const found = useRef<string>(undefined)
  // The rules still speak of the former number: nobody signs for a bank that may be another one.
  const [isAsking, setAsking] = useState(false)

  const fillInBank = async ({ field, form }: FieldState) => {
    const number = joinDigits(field.value as string)
    const bank = await ask(number).catch(() => null)
    if (latest.current.number !== number) return
    setAsking(false)
    const name = form.changes()[nameField]
    // One that was typed meanwhile stays.
    if (name && name !== latest.current.name) return
    const newName = bank?.bankName || (name === found.current ? undefined : name)
    if (newName === name) return
    found.current = bank?.bankName
    latest.current.name = newName
    flushSync(() => form.setFieldValue(nameField, newName ?? ''))
    // Whoever is about to type it types over the found one.
    const input = document.activeElement as Partial<HTMLInputElement> | null
    if (input?.name === nameField) input.select?.()
  }
  const lookUp = (state: FieldState) => {
    const number = joinDigits(state.field.value as string)
    latest.current = { number, name: state.form.changes()[nameField] }
    setAsking(isWhole(number))
    void fillInBank(state)
  }

  const [rules] = useState(() =>
    object({
      routingNumber: string()
        .required()
        .matches(/^\d{9}$/, validationText('exactly9digits'))
        .test('known', validationText('pleaseCheckRoutingNumber'), async (number, { options }) => {
          // A failed question is neither a pass nor a failure.
          const bank = await ask(number, options.context).catch(() => undefined)
          return bank !== null || !isWhole(number)
        }),
      accountNumber: string()
        .required()
        .max(16, validationText('notMoreThan16digits'))
        .matches(/^\d*$/, validationText('mustBeNumber')),
      confirmAccountNumber: string()
        .required()
        .oneOf([ref('accountNumber')], validationText('numbersDoNotMatch')),
      financialInstitution: string().trim().required(),
    }),
  )
  return { rules, isAsking, lookUp, fillInBank }
}

export { PaymentMethodDepositStep as PAYMENT_METHOD_DEPOSIT }
