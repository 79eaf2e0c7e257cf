import type { TextSection } from './bilingual-text';
import { common } from './common';
import { auth } from './public/auth';

/** Keys that screens ask for and the bank's list of labels lacks. They stand apart, so that the exported list stays as the bank knows it. */
export const addedTexts = {
  common: {
    next: { en: 'Next', ar: 'التالي' },
    /** Accessible name of the choice beside an amount. */
    currency: { en: 'Currency', ar: 'العملة' },
    /** Name of the page that tells how it ended, for the ear. */
    result: { en: 'Result', ar: 'النتيجة' },
    /** Said while the bank is asked. */
    please_wait: { en: 'Please wait', ar: 'يرجى الانتظار' },
    /** Ends a greeting. */
    comma: { en: ',', ar: '،' },
    /** Said of a sheet's title, which empties the field. */
    clear_choice: { en: 'Clear selection', ar: 'مسح الاختيار' },
    /** Accessible names of icon buttons. */
    menu: { en: 'Menu', ar: 'القائمة' },
    download: { en: 'Download', ar: 'تحميل' },
    share: { en: 'Share', ar: 'مشاركة' },
    no_document: { en: 'This document can’t be shown right now.', ar: 'لا يمكن عرض هذا المستند حالياً.' },
    outcome_unknown: {
      history: {
        en: 'We don’t know yet whether this went through. Please check your history before trying again.',
        ar: 'لا نعلم بعد ما إذا كانت العملية قد تمت. يرجى مراجعة سجل العمليات قبل المحاولة مرة أخرى.',
      },
      next_tap: {
        en: 'We don’t know yet whether this went through. Try again, and we’ll check first.',
        ar: 'لا نعلم بعد ما إذا كانت العملية قد تمت. حاول مرة أخرى وسنتحقق من ذلك أولاً.',
      },
      next_visit: {
        en: 'We don’t know yet whether this went through. Please check the next time you open this service.',
        ar: 'لا نعلم بعد ما إذا كانت العملية قد تمت. يرجى التحقق عند فتح هذه الخدمة في المرة القادمة.',
      },
    },
    not_loaded: { en: 'This couldn’t be loaded.', ar: 'تعذر تحميل هذه البيانات.' },
    already_executed: { en: 'This has already gone through and can’t be cancelled.', ar: 'تم تنفيذ هذه العملية ولا يمكن إلغاؤها.' },
    call_not_possible: {
      en: 'This has not gone through: it needs a confirmation by phone, which isn’t available here.',
      ar: 'لم يتم تنفيذ العملية لأنها تتطلب تأكيداً عبر الهاتف، وهو غير متاح هنا.',
    },
  },
  components: {
    mfa: { again: { en: 'Please enter the code again, or ask for another.', ar: 'يرجى إدخال الرمز مرة أخرى أو طلب رمز جديد.' } },
  },
  'zui-component': { stepper: { 'label-of': { en: 'of', ar: 'من' } } },
  login: {
    pages: {
      login: { errors: { insuficient_permissions: { en: auth.insuficient_permissions.en, ar: 'ليس لديك الصلاحيات الكافية للمتابعة' } } },
      otp: { requestSms: { error: common.sms_error_code } },
    },
  },
  public: {
    auth: {
      error_not_registrable: {
        en: 'This ID can’t be registered in the app. Please contact the bank.',
        ar: 'لا يمكن تسجيل هذه الهوية عبر التطبيق. يرجى التواصل مع البنك.',
      },
    },
    onboarding: {
      account_may_exist: {
        en: 'We don’t know yet whether your account has been opened. Please contact us before you go on, or a second one may be opened.',
        ar: 'لا نعلم بعد ما إذا كان حسابك قد فُتح. يرجى التواصل معنا قبل المتابعة، وإلا فقد يُفتح لك حساب ثانٍ.',
      },
      login: {
        code_of_another_number: {
          en: 'This code can’t confirm the new mobile number. Please request another one.',
          ar: 'لا يمكن تأكيد رقم الجوال الجديد بهذا الرمز. يرجى طلب رمز آخر.',
        },
      },
    },
  },
  private: {
    credit_cards: {
      apply_track_card: { approved_limit: { en: 'Approved Limit', ar: 'الحد المعتمد' } },
      /** Accessible name of the icon. */
      details: { complain: { en: 'Report a problem', ar: 'الإبلاغ عن مشكلة' } },
    },
    accounts: {
      debit_card_issuance_master_card: { from: { en: 'From:', ar: 'من:' } },
      incidents_complaints: { time_picker: { en: 'Time picker', ar: 'الوقت' } },
    },
    atm_withdrawal: {
      no_number_yet: {
        en: 'Your reference number isn’t here yet. You need it at the ATM.',
        ar: 'لم يصل رقمك المرجعي بعد. ستحتاج إليه عند الصراف الآلي.',
      },
    },
    dashboard: {
      /** Accessible name of the profile picture. */
      change_picture: { en: 'Change your picture', ar: 'تغيير صورتك' },
      picture_not_shown: { en: 'This picture can’t be shown. Please choose another one.', ar: 'لا يمكن عرض هذه الصورة. يرجى اختيار صورة أخرى.' },
      picture_too_large: { en: 'This picture is too large to be kept on your phone.', ar: 'هذه الصورة أكبر من أن تُحفظ على جوالك.' },
    },
    transfers: {
      international: {
        not_today: {
          en: 'No transfer to this beneficiary is possible today. Please try again on the next working day.',
          ar: 'لا يمكن التحويل إلى هذا المستفيد اليوم. يرجى المحاولة في يوم العمل التالي.',
        },
      },
      local: {
        status: { en: 'Status', ar: 'الحالة' },
        /** Arabic can't put "Beneficiary" in front of a field's name; the title of the box says whose it is. */
        beneficiary_row: { en: '{{beneficiary}} {{field}}', ar: '{{field}}' },
      },
      mobile: {
        summary_success_message: {
          en: 'Your transaction has been successfully executed.',
          ar: 'تم تنفيذ عمليتك بنجاح.',
        },
      },
      sendora: {
        sendora_transaction_history: { keep_transfer: { en: 'Keep Transfer', ar: 'الإبقاء على التحويل' } },
        sendora_beneficiary_management: {
          currency_after: {
            branch: { en: 'Please select a branch first', ar: 'يرجى اختيار الفرع أولاً' },
            location: { en: 'Please select a location first', ar: 'يرجى اختيار الموقع أولاً' },
          },
        },
      },
    },
    settings: {
      varenta_sms: { send_verification_letter: { en: 'Send Verification Letter', ar: 'إرسال خطاب التحقق' } },
      notifications: {
        communication_preferences: {
          email_not_verified: {
            en: 'Your new email address is not in use yet: it needs a code of its own. Please go back and press “Verify”.',
            ar: 'لم يُعتمد بريدك الإلكتروني الجديد بعد، إذ يتطلب رمزاً خاصاً به. يرجى الرجوع والضغط على «تحقق».',
          },
        },
      },
    },
    sadad: {
      beneficiary_management: { biller_group_placeholder: { en: common.search.en, ar: 'بحث' } },
      /** By the bank's codes, which English screens show as they are. */
      status: {
        UNPAID: { en: 'UNPAID', ar: 'غير مسددة' },
        PARTIALPAID: { en: 'PARTIALPAID', ar: 'مسددة جزئياً' },
        PAID: { en: 'PAID', ar: 'مسددة' },
        OVERPAID: { en: 'OVERPAID', ar: 'مسددة بزيادة' },
        APPROVED: { en: 'APPROVED', ar: 'معتمد' },
        ACTIVE: { en: 'ACTIVE', ar: 'نشط' },
        INACTIVE: { en: 'INACTIVE', ar: 'غير نشط' },
        PENDING: { en: 'PENDING', ar: 'قيد الانتظار' },
      },
    },
  },
} satisfies TextSection;
