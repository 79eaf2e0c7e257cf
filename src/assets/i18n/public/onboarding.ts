import type { TextSection } from '../bilingual-text';
import { DEPLOYMENT } from '@framework/core/config/deployment';

export const onboarding = {
  restricted_error: { en: 'In order to open an account, please visit the nearest branch.', ar: '[AR] In order to open an account, please visit the nearest branch.' },
  occupation_restricted_error: { en: 'In order to open an account, please visit the nearest branch.', ar: '[AR] In order to open an account, please visit the nearest branch.' },
  occupation_restricted_snd_oao_error: { en: 'Use the normal Current Account Opening.', ar: '[AR] Use the normal Current Account Opening.' },
  go_current_account_opening: { en: 'Go to current Account Opening', ar: '[AR] Go to current Account Opening' },
  url_oao: { en: `${DEPLOYMENT.pages.accountOpening}/`, ar: `${DEPLOYMENT.pages.accountOpening}/` },
  register_now: { en: 'Register now', ar: '[AR] Register now' },
  sendora_products: { en: 'Sendora Products', ar: '[AR] Sendora Products' },
  register: { en: 'Register Sendora User', ar: '[AR] Register Sendora User' },
  e_wallet: { en: 'Sendora E-Wallet', ar: '[AR] Sendora E-Wallet' },
  house_labour: { en: 'House Labour', ar: '[AR] House Labour' },
  sendora_centres_locator: { en: 'Sendora Centres Locator', ar: '[AR] Sendora Centres Locator' },
  reference: { en: 'Enrolment Reference: {{reference}}', ar: '[AR] Enrolment Reference: {{reference}}' },
  another_country_subtitle: { en: 'Will be informed to visit a Sendora Centre to open the account.', ar: '[AR] Will be informed to visit a Sendora Centre to open the account.' },
  sendora_centres_locator_url: DEPLOYMENT.pages.sendoraCentres,
  go_to_saudi_post_url: DEPLOYMENT.pages.nationalAddress,
  minor_subtitle: { en: 'You must be older than 15 to open an account with HQB. You can visit any Sendora Centre with your legal guardian for more information.', ar: '[AR] You must be older than 15 to open an account with HQB. You can visit any Sendora Centre with your legal guardian for more information.' },
  nafath_error_subtitle: { en: 'Something went wrong and we couldn’t verify your identity. You can visit a Sendora Centre to open the account.', ar: '[AR] Something went wrong and we couldn’t verify your identity. You can visit a Sendora Centre to open the account.' },
  visit_centre: {
    warning_description: { en: 'Will be informed to visit a Sendora Centre to open the account.', ar: '[AR] Will be informed to visit a Sendora Centre to open the account.' },
    instructions_paragraph1: { en: 'Benefits and instructions', ar: '[AR] Benefits and instructions' },
    instructions_paragraph2: { en: 'Lorem ipsum dolor sit amet, lorem ipsum dolor sit ametorem ipsum dolor sit amet.', ar: '[AR] Lorem ipsum dolor sit amet, lorem ipsum dolor sit ametorem ipsum dolor sit amet.' },
    instructions_paragraph3: { en: ' • Lorem Ipsum 01<br/> • Lorem Ipsum 02<br/> • Lorem Ipsum 03<br/> • Lorem Ipsum 01<br/> • Lorem Ipsum 04<br/>', ar: '[AR]  • Lorem Ipsum 01<br/> • Lorem Ipsum 02<br/> • Lorem Ipsum 03<br/> • Lorem Ipsum 01<br/> • Lorem Ipsum 04<br/>' },
  },
  e_wallet_disabled: {
    warning_description: { en: 'Will be informed to visit a Sendora Centre to open the account.', ar: '[AR] Will be informed to visit a Sendora Centre to open the account.' },
    instructions_paragraph1: { en: 'Benefits and instructions', ar: '[AR] Benefits and instructions' },
    instructions_paragraph2: { en: 'Lorem ipsum dolor sit amet, lorem ipsum dolor sit ametorem ipsum dolor sit amet.', ar: '[AR] Lorem ipsum dolor sit amet, lorem ipsum dolor sit ametorem ipsum dolor sit amet.' },
    instructions_paragraph3: { en: ' • Lorem Ipsum 01<br/> • Lorem Ipsum 02<br/> • Lorem Ipsum 03<br/> • Lorem Ipsum 01<br/> • Lorem Ipsum 04<br/>', ar: '[AR]  • Lorem Ipsum 01<br/> • Lorem Ipsum 02<br/> • Lorem Ipsum 03<br/> • Lorem Ipsum 01<br/> • Lorem Ipsum 04<br/>' },
  },
  benefits_instructions_title: { en: 'Benefits and instructions.', ar: '[AR] Benefits and instructions.' },
  benefits_instructions_subtitle: { en: 'Lorem ipsum dolor sit amet, lorem ipsum dolor sit ametorem ipsum dolor sit amet.', ar: '[AR] Lorem ipsum dolor sit amet, lorem ipsum dolor sit ametorem ipsum dolor sit amet.' },
  benefits: { en: ' • Lorem Ipsum 01<br/> • Lorem Ipsum 02<br/> • Lorem Ipsum 03<br/> • Lorem Ipsum 04<br/>', ar: '[AR] • Lorem Ipsum 01<br/> • Lorem Ipsum 02<br/> • Lorem Ipsum 03<br/> •Lorem Ipsum 04<br/>' },
  national_id_iqama: { en: 'National ID/Iqama ', ar: '[AR] National ID/Iqama ' },
  national_id_iqama_id: { en: 'National ID/ Iqama ID', ar: '[AR] National ID/ Iqama ID' },
  placeholder: { en: 'i.e. 00000000000', ar: '[AR] i.e. 00000000000' },
  credentials: {
    reset_credentials: { en: 'Reset Credentials', ar: '[AR] Reset Credentials' },
    take_login: { en: 'Take me to Login', ar: '[AR] Take me to Login' },
    subtitle_note: { en: 'You already have existing account and login credentials. You can reset your credentials if you forgot them.', ar: '[AR] You already have existing account and login credentials. You can reset your credentials if you forgot them.' },
  },
  current_account_opening: {
    warning_description: { en: 'Use the normal Current Account Opening.', ar: '[AR] Use the normal Current Account Opening.' },
    button: { en: 'Go to current Account Opening', ar: '[AR] Go to current Account Opening' },
    url: { en: `${DEPLOYMENT.pages.accountOpening}/personal-registration`, ar: `${DEPLOYMENT.pages.accountOpening}/personal-registration` },
  },
  terms_conditions: {
    title: { en: 'E-Wallet Costumer', ar: '[AR] E-Wallet Costumer' },
    tax_resident: { en: 'Tax resident in any other country', ar: '[AR] Tax resident in any other country' },
  },
  get_started: { en: 'get started', ar: '[AR] get started' },
  note: { en: 'Please make sure it is up to date and fill in any missing information.', ar: '[AR] Please make sure it is up to date and fill in any missing information.' },
  personal_information: {
    title: { en: 'Personal Information', ar: '[AR] Personal Information' },
    additional_contact_info: { en: 'Additional Contact Information', ar: '[AR] Additional Contact Information' },
    address: { en: 'Address', ar: '[AR] Address' },
    labels: {
      place_of_birth: {
        label: { en: 'Place of Birth', ar: '[AR] Place of Birth' },
        placeholder: { en: 'Ex. Riyadh', ar: '[AR] Ex. Riyadh' },
      },
      educational_level: {
        label: { en: 'Educational Level', ar: '[AR] Educational Level' },
        placeholder: { en: 'Select One', ar: '[AR] Select One' },
      },
      name_in_arabic: {
        label: { en: 'Complete Name in Arabic', ar: '[AR] Complete Name in Arabic' },
        placeholder: { en: 'Input your name', ar: '[AR] Input your name' },
      },
      relationship: {
        label: { en: 'Relationship', ar: '[AR] Relationship' },
        placeholder: { en: 'Ex. Brother', ar: '[AR] Ex. Brother' },
      },
      mobile_phone: {
        label: { en: 'Mobile Phone', ar: '[AR] Mobile Phone' },
        placeholder: { en: 'Ex. 0500000000', ar: '[AR] Ex. 0500000000' },
      },
      street_name: {
        label: { en: 'Street Name', ar: '[AR] Street Name' },
        placeholder: { en: 'Ex. King Fahd Road', ar: '[AR] Ex. King Fahd Road' },
      },
      building_no: {
        label: { en: 'Building No.', ar: '[AR] Building No.' },
        placeholder: { en: 'Ex. 1234', ar: '[AR] Ex. 1234' },
      },
      unit_no: {
        label: { en: 'Unit No.', ar: '[AR] Unit No.' },
        placeholder: { en: 'Ex. 12', ar: '[AR] Ex. 12' },
      },
      district: {
        label: { en: 'District', ar: '[AR] District' },
        placeholder: { en: 'Ex. Al Olaya', ar: '[AR] Ex. Al Olaya' },
      },
      city: {
        label: { en: 'City', ar: '[AR] City' },
        placeholder: { en: 'Ex. Riyadh', ar: '[AR] Ex. Riyadh' },
      },
      postal_code: {
        label: { en: 'Postal code', ar: '[AR] Postal code' },
        placeholder: { en: 'Ex. 12345', ar: '[AR] Ex. 12345' },
      },
      additional_no: {
        label: { en: 'Additional No.', ar: '[AR] Additional No.' },
        placeholder: { en: 'Ex. 0504325576', ar: '[AR] Ex. 0504325576' },
      },
    },
  },
  home_country: {
    title: { en: 'Home Country Address', ar: '[AR] Home Country Address' },
    home_country_information: { en: 'Information in the Home Country', ar: '[AR] Information in the Home Country' },
    labels: {
      country: {
        label: { en: 'Country', ar: '[AR] Country' },
        placeholder: { en: 'Select One', ar: '[AR] Select One' },
      },
      po_box: {
        label: { en: 'P.O. Box', ar: '[AR] P.O. Box' },
        placeholder: { en: 'Ex. 12345', ar: '[AR] Ex. 12345' },
      },
      home_unit_number: {
        label: { en: 'Home Unit Number', ar: '[AR] Home Unit Number' },
        placeholder: { en: 'Ex. 1234', ar: '[AR] Ex. 1234' },
      },
      contact_number_in_home: {
        label: { en: 'Contact number in the home country', ar: '[AR] Contact number in the home country' },
        placeholder: { en: 'Ex. 500000000', ar: '[AR] Ex. 500000000' },
      },
    },
  },
  purpose_details: {
    title: { en: 'purpose details', ar: '[AR] purpose details' },
    purpose: { en: 'Purpose', ar: '[AR] Purpose' },
    miscellaneous_questions: { en: 'Miscellaneous Questions', ar: '[AR] Miscellaneous Questions' },
    pep_info: { en: 'Due to sensitive nature of your information, you need to visit one of our branches to open a new account.', ar: '[AR] Due to sensitive nature of your information, you need to visit one of our branches to open a new account.' },
    labels: {
      account_opening_reasons: { en: 'Account Opening Reasons', ar: '[AR] Account Opening Reasons' },
      monthly_cash_deposits: {
        label: { en: 'Expected Monthly Cash Deposits', ar: '[AR] Expected Monthly Cash Deposits' },
        placeholder: { en: 'Select one', ar: 'Select one' },
      },
      monthly_cash_withdrawals: {
        label: { en: 'Expected Monthly Cash Withdrawals', ar: '[AR] Expected Monthly Cash Withdrawals' },
        placeholder: { en: 'Select one', ar: 'Select one' },
      },
      checkbox1: { en: 'Are you a politically identified person?', ar: '[AR] Are you a politically identified person?' },
      checkbox2: { en: 'Are you a first or second degree relative of a politically identified person?', ar: '[AR] Are you a first or second degree relative of a politically identified person?' },
      checkbox3: { en: 'I confirm that I am a real beneficiary of this account.', ar: '[AR] I confirm that I am a real beneficiary of this account.' },
      checkbox4: { en: 'Are you a person with disability?', ar: '[AR] Are you a person with disability?' },
      checkbox5: { en: 'Would you like to receive promotional messages about the product and services provided by the bank?', ar: '[AR] Would you like to receive promotional messages about the product and services provided by the bank?' },
      disability: { en: 'Type of disability', ar: '[AR] Type of disability' },
      remittance: { en: 'Remittance', ar: '[AR] Remittance' },
    },
    create_credentials: { en: 'Create Credentials', ar: '[AR] Create Credentials' },
  },
  occupation_details: {
    title: { en: 'Occupation', ar: '[AR] Occupation' },
    job_information: { en: 'Job information', ar: '[AR] Job information' },
    financial_details: { en: 'Financial Details', ar: '[AR] Financial Details' },
    branch_info: { en: 'Please, visit the branch to modify the income range.', ar: '[AR] Please, visit the branch to modify the income range.' },
    branch_locator: { en: 'Branch Locator', ar: '[AR] Branch Locator' },
    labels: {
      occupation: {
        label: { en: 'Occupation', ar: '[AR] Occupation' },
        placeholder: { en: 'Select Occupation', ar: '[AR] Select Occupation' },
      },
      employer_name: {
        label: { en: 'Employer Name', ar: '[AR] Employer Name' },
        placeholder: { en: 'Ex. Trading Company', ar: '[AR] Ex. Trading Company' },
      },
      job_title: {
        label: { en: 'Job Title', ar: '[AR] Job Title' },
        placeholder: { en: 'Ex. Accountant', ar: '[AR] Ex. Accountant' },
      },
      employer_business: {
        label: { en: 'Employers Status', ar: '[AR] Employers Status' },
        placeholder: { en: 'Select One', ar: '[AR] Select One' },
      },
      joining_date: {
        label: { en: 'Date of Joining', ar: '[AR] Date of Joining' },
        placeholder: { en: 'dd/mm/yyyy', ar: '[AR] dd/mm/yyyy' },
      },
      income_source: {
        label: { en: 'Source of Income', ar: '[AR] Source of Income' },
        placeholder: { en: 'Select One', ar: '[AR] Select One' },
      },
      monthly_income_method: {
        label: { en: 'Monthly Income Method', ar: '[AR] Monthly Income Method' },
        placeholder: { en: 'Select One', ar: '[AR] Select One' },
      },
      primary_income_amount: {
        label: { en: 'Primary Income Amount', ar: '[AR] Primary Income Amount' },
        placeholder: { en: 'Select One', ar: '[AR] Select One' },
      },
    },
  },
  national_address: {
    national_address_subtitle: { en: 'Something went wrong, please register the National Address', ar: '[AR] Something went wrong, please register the National Address' },
    button: { en: 'Go to Saudi Post', ar: '[AR] Go to Saudi Post' },
  },
  tahqoq: {
    error_sub_title: { en: 'Something went wrong, please try the registration process in another time', ar: '[AR] Something went wrong, please try the registration process in another time' },
    error_button: { en: 'Try again', ar: '[AR] Try again' },
    mobile_error_sub_title: { en: 'Mobile Number verification failed. You can visit the Sendora Centres if you want to use this specific mobile number or can return and edit the mobile number.', ar: '[AR] Mobile Number verification failed. You can visit the Sendora Centres if you want to use this specific mobile number or can return and edit the mobile number.' },
    mobile_error_button: { en: 'Use Another Mobile Number', ar: '[AR] Use Another Mobile Number' },
  },
  login: {
    title: { en: 'Create Login', ar: '[AR] Create Login' },
    note: { en: 'Create a username and set a password to login to Sendora.', ar: '[AR] Create a username and set a password to login to Sendora.' },
    labels: {
      username: { en: 'Username', ar: '[AR] Username' },
      password: {
        label_new: { en: 'New Password', ar: '[AR] New Password' },
        label_confirm: { en: 'Confirm  Password', ar: '[AR] Confirm  Password' },
        placeholder: { en: 'Password', ar: '[AR] Password' },
      },
      email: {
        label: { en: 'Email', ar: '[AR] Email' },
        placeholder: { en: 'name@example.com', ar: '[AR] name@example.com' },
      },
      mobile_number: {
        label: { en: 'Mobile Number', ar: '[AR] Mobile Number' },
        placeholder: { en: '500000000', ar: '[AR] 500000000' },
      },
    },
    notifications: {
      user_available: { en: 'This User ID can be selected', ar: '[AR] This User ID can be selected' },
      error_user_is_taken: { en: 'Username is already taken. Please. choose another Username.', ar: 'لا يمكنك اختيار اسم المستخدم هذا لآنه مسجل لعميل آخر. الرجاء اختيار اسم مستخدم آخر' },
    },
    error_pattern_phone_number: { en: 'Phone number must start with 5', ar: '[AR] Phone number must start with 5' },
  },
  success: {
    title: { en: 'register now', ar: '[AR] register now' },
    note: { en: 'Your account has been activated. Below you can find your account details.', ar: '[AR] Your account has been activated. Below you can find your account details.' },
    labels: {
      name: { en: 'Name', ar: '[AR] Name' },
      account: { en: 'Account Nº', ar: '[AR] Account Nº' },
      iban: { en: 'IBAN', ar: '[AR] IBAN' },
    },
    go_to_login_btn: { en: 'Take me to Login', ar: '[AR] Take me to Login' },
  },
  nafath_biometrics: {
    title: { en: 'Nafath Biometrics Auth ', ar: '[AR] Nafath Biometrics Auth ' },
    date_of_birth: { en: 'Date of Birth', ar: '[AR] Date of Birth' },
    disclaimer_text: { en: 'To continue with the account opening process, please verify yourself within Nafath app by choosing the below number', ar: '[AR] To continue with the account opening process, please verify yourself within Nafath app by choosing the below number' },
    msm_status_error_title: { en: 'Error status', ar: '[AR] Error status' },
    msm_status_error_description: { en: 'You are still not verified through Nafath App. To complete the account opening Verify within Nafath app', ar: '[AR] You are still not verified through Nafath App. To complete the account opening Verify within Nafath app' },
    google_store_url: { en: DEPLOYMENT.nafathStores.google, ar: DEPLOYMENT.nafathStores.google },
    apple_store_url: { en: DEPLOYMENT.nafathStores.apple, ar: DEPLOYMENT.nafathStores.apple },
    huawei_store_url: { en: DEPLOYMENT.nafathStores.huawei, ar: DEPLOYMENT.nafathStores.huawei },
    refresh: { en: 'Refresh', ar: '[AR] Refresh' },
    start_again: { en: 'Start Again', ar: '[AR] Start Again' },
  },
} satisfies TextSection;
