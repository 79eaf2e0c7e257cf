/*
 * Holds the texts of the login: titles, one button, and the errors of the card, PIN and phone
 * number fields. The path through the objects becomes the key, so the first error of the card's
 * PIN is login.components.atm.inputs.atmPin.errors.required, and renaming a level renames every
 * key below it. There are 37 texts, the number that the built-in dictionary's test expects under
 * login: 8 titles and button labels, 21 errors under atm and 8 under ivr. Keys under login.pages
 * come from added-texts.ts and aren't part of that count.
 */
import type { TextSection } from './bilingual-text';

/**
 * With satisfies, the compiler checks that both languages are there and still knows each key,
 * which a plain TextSection type would lose. Where the English has the placeholder
 * {{requiredLength}}, the Arabic of the debit card number and of both PINs names 19 or 4 digits
 * itself, so a changed limit has to be written there by hand. Length errors of one card field
 * share a sentence where it names the permitted lengths, and are best changed together. The four
 * texts under inquiryLogin are the same in both languages and count towards the 30 in the
 * dictionary's test.
 */
export const login = {
  components: {
    debitCard: {
      title: { en: 'Varenta Debit Card', ar: 'بطاقة صراف فارينتا' },
    },
    segment: {
      debitCard: {
        title: { en: 'Varenta Debit Card', ar: 'بطاقة صراف فارينتا' },
      },
      phone: {
        title: { en: 'Varenta Phone', ar: 'هاتف فارينتا المصرفي' },
      },
    },
    buttons: {
      login: { en: 'Login', ar: 'الدخول' },
    },
    inquiryLogin: {
      debitCard: {
        title: { en: 'Debit Card', ar: 'Debit Card' },
      },
      segment: {
        debitCard: {
          title: { en: 'Debit Card', ar: 'Debit Card' },
        },
        creditCard: {
          title: { en: 'Credit Card', ar: 'Credit Card' },
        },
        phone: {
          title: { en: 'Varenta Phone', ar: 'Varenta Phone' },
        },
      },
    },
    atm: {
      inputs: {
        atmCardNumber: {
          errors: {
            required: { en: '*Debit Card Number is required', ar: '* يجب إدخال رقم البطاقة' },
            isCreditCard: { en: '*Debit Card Number is not valid', ar: '* رقم البطاقة غير صحيح' },
            minLength: { en: '*Debit Card number minimum length is {{requiredLength}}', ar: '* رقم بطاقة الصراف يتكون من 19 رقم' },
            maxLength: { en: '*Debit Card number maximum length is {{requiredLength}}', ar: '* رقم بطاقة الصراف يتكون من 19 رقم' },
          },
        },
        atmCreditDebitCardNumber: {
          errors: {
            required: { en: '*Varenta debit or credit card is required', ar: '* يجب إدخال رقم البطاقة' },
            isCreditCard: { en: '*Debit or Credit card number is not valid', ar: '* رقم البطاقة غير صحيحة' },
            checkCardDigitsLength: { en: '*Debit Cards must have 19 digits and Credit cards 16 digits', ar: '* رقم بطاقة الصراف يتكون من 19 رقم والبطاقة الائتمانية 16 رقم' },
            minLength: { en: '*Debit Cards must have 19 digits and Credit cards 16 digits', ar: '* رقم بطاقة الصراف يتكون من 19 رقم والبطاقة الائتمانية 16 رقم' },
            maxLength: { en: '*Debit Cards must have 19 digits and Credit cards 16 digits', ar: '* رقم بطاقة الصراف يتكون من 19 رقم والبطاقة الائتمانية 16 رقم' },
          },
        },
        atmDebitCardNumber: {
          errors: {
            required: { en: '*Varenta Debit Card is required', ar: '*يجب ادخال رقم بطاقة الصراف' },
            minLength: { en: '*Debit Cards must have 16 or 19 digits', ar: '[AR] *Debit Cards must have 16 or 19 digits' },
            maxLength: { en: '*Debit Cards must have 16 or 19 digits', ar: '[AR] *Debit Cards must have 16 or 19 digits' },
            checkCardDigitsLength: { en: '*Debit Cards must have 16 or 19 digits', ar: '[AR] *Debit Cards must have 16 or 19 digits' },
          },
        },
        atmCreditCardNumber: {
          errors: {
            required: { en: '*Varenta Credit Card is required', ar: '*يجب ادخال رقم بطاقة الصراف' },
            minLength: { en: '*Credit Cards must have 16 digits', ar: '[AR] *Credit Cards must have 16 digits' },
            maxLength: { en: '*Credit Cards must have 16 digits', ar: '[AR] *Credit Cards must have 16 digits' },
            checkCardDigitsLength: { en: '*Credit Cards must have 16 digits', ar: '[AR] *Credit Cards must have 16 digits' },
          },
        },
        atmPin: {
          errors: {
            required: { en: '*PIN is required', ar: '* يجب إدخال الرقم السري' },
            isDigits: { en: '*PIN must be numeric', ar: '* يجب استخدام أرقام فقط للرقم السري' },
            minLength: { en: '*PIN minimum length is {{requiredLength}}', ar: '* يجب إدخال 4 أرقام للرقم السري' },
            maxLength: { en: '*PIN maximum length is {{requiredLength}}', ar: '* يجب إدخال 4 أرقام للرقم السري' },
          },
        },
      },
    },
    ivr: {
      inputs: {
        ivrPhoneNumber: {
          errors: {
            required: { en: '*Varenta Phone personal number is required', ar: '* يجب إدخال الرقم الشخصي للهاتف المصرفي' },
            isPhone: { en: '*Customer number is not valid', ar: '* الرقم المدخل غير صحيح' },
            minLength: { en: '*Minimum length is {{requiredLength}}', ar: '[AR] *Minimum length is {{requiredLength}}' },
            maxLength: { en: '*Maximum length is {{requiredLength}}', ar: '[AR] *Maximum length is {{requiredLength}}' },
          },
        },
        ivrPin: {
          errors: {
            required: { en: '*PIN is required', ar: '* يجب إدخال الرقم السري' },
            isDigits: { en: '*PIN must be numeric', ar: '* يجب استخدام أرقام فقط للرقم السري' },
            minLength: { en: '*PIN minimum length is {{requiredLength}}', ar: '* يجب إدخال 4 أرقام للرقم السري' },
            maxLength: { en: '*PIN maximum length is {{requiredLength}}', ar: '* يجب إدخال 4 أرقام للرقم السري' },
          },
        },
      },
    },
  },
} satisfies TextSection;
