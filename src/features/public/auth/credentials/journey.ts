import { DestroyRef, inject, Injectable } from '@angular/core';
import { type RegisterUserResponse } from '@domains/common/models/register-user-response';
import { IvrFlow, RegisterFacade } from '@domains/identity/facades/register-facade';
import { UserFacade } from '@domains/identity/facades/user-facade';
import { type MfaValidationInfoResponse, MfaValidationRequest } from '@domains/identity/models/mfa-validation';
import { RegisterUserRequest } from '@domains/identity/models/register-user-request';
import { ResetPasswordRequest } from '@domains/identity/models/reset-password';
import { type UserDetailsValidationRequest } from '@domains/identity/models/user-details-validation-request';
import { RecoveryType } from '@framework/core/codes/choices';
import { unexpected } from '@framework/core/state/failures';
import { FlowManager } from '@framework/flows/flow-manager';
import { ZuiNotificationLevel } from '@kit/foundation/notification/notification-config';
import { map, type Observable, of, tap } from 'rxjs';
import { AuthNotices } from '../auth-notices';
import { type SecondFactor } from '../mfa/auth-mfa';
import { type IdentityMethod } from './identity-methods';

export interface Credentials {
  readonly username: string;
  readonly password: string;
}

/** Registration and recovery go through the same pages. This is all in which they differ; each page provides one. */
@Injectable()
export abstract class Journey {
  protected readonly facade = inject(RegisterFacade);
  protected readonly notices = inject(AuthNotices);

  abstract readonly steps: Readonly<Record<'userDetails' | 'listPhones' | 'otp' | 'summary', string>>;
  abstract readonly methods: readonly IdentityMethod[];
  abstract readonly choosesName: boolean;
  /** Only a new password is confirmed by a call. */
  abstract readonly setsPassword: boolean;

  abstract validate(body: UserDetailsValidationRequest): Observable<MfaValidationInfoResponse>;
  /** Keeps them until the commit. False: they can't be had, and the customer has been told. */
  abstract choose(credentials: Credentials): Observable<boolean>;
  abstract checkCode(factor: SecondFactor): Observable<unknown>;
  abstract callRequest(uniqueId?: string): RegisterUserRequest;
  /** False: the name has been taken meanwhile. */
  abstract commit(confirmedCall: RegisterUserResponse): Observable<boolean>;

  constructor() {
    const flows = inject(FlowManager);
    // The chosen password outlives its page only on the way to the code.
    inject(DestroyRef).onDestroy(() => {
      const next = flows.getCurrentFlow()?.step;
      if (next !== this.steps.listPhones && next !== this.steps.otp) this.facade.forgetPassword();
    });
  }

  /** Undefined for a customer who needs no code. */
  get codeStep(): string | undefined {
    const { skipMfa, listPhones } = this.facade.validationResponse ?? {};
    if (skipMfa) return undefined;
    return listPhones?.length ? this.steps.listPhones : this.steps.otp;
  }

  get stepAfterIdentity(): string {
    return this.setsPassword ? this.steps.userDetails : (this.codeStep ?? this.steps.summary);
  }

  /** Says once that the last commit has found the name taken, if it has. */
  tellOfRefusedCommit(): void {
    if (this.facade.registerUserResponse.value?.validUserId !== false) return;
    this.facade.registerUserResponse.clear();
    this.tellNameIsTaken();
  }

  protected tellNameIsTaken(): void {
    this.notices.refuse('public.auth.error_user_is_taken', ZuiNotificationLevel.Normal);
  }
}

@Injectable()
export class Registration extends Journey {
  readonly #users = inject(UserFacade);

  readonly steps = {
    userDetails: 'registrationUserDetails',
    listPhones: 'registrationListPhones',
    otp: 'registrationOtp',
    summary: 'registrationSummary',
  };
  readonly methods = ['ATM', 'CCARD', 'IVR'] as const;
  readonly choosesName = true;
  readonly setsPassword = true;

  constructor() {
    super();
    inject(DestroyRef).onDestroy(() => this.#users.isFreeUserResponse.clear());
  }

  validate(body: UserDetailsValidationRequest) {
    return this.facade.validateRegister({ body });
  }

  choose({ username: userId, password }: Credentials) {
    return this.#users.postIsUsernameFree(userId).pipe(
      map(Boolean),
      tap((isFree) => {
        if (isFree) this.facade.registerUserRequest = new RegisterUserRequest({ userId, password });
        else this.tellNameIsTaken();
      }),
    );
  }

  checkCode({ mfaValue: codeOTP }: SecondFactor) {
    return this.facade.putMfa({ body: new MfaValidationRequest({ codeOTP, type: 'OTP', purpose: 'REGIST' }) });
  }

  callRequest(uniqueId?: string) {
    const { userId, password } = this.facade.registerUserRequest ?? {};
    return new RegisterUserRequest({ flow: IvrFlow.REGISTRATION, userId, password, uniqueId });
  }

  commit({ ivrUniqueId }: RegisterUserResponse) {
    return this.facade.postCommit({ body: this.callRequest(ivrUniqueId) }).pipe(
      map(({ validUserId }) => {
        if (validUserId === undefined) throw unexpected();
        this.facade.forgetPassword();
        return validUserId;
      }),
    );
  }
}

@Injectable()
export class Recovery extends Journey {
  readonly steps = { userDetails: 'forgotUserDetails', listPhones: 'forgotListPhones', otp: 'forgotOtp', summary: 'forgotSummary' };
  readonly methods = ['ATM', 'IVR'] as const;
  readonly choosesName = false;
  readonly setsPassword = this.facade.selectedRecoverOption === RecoveryType.PASSWORD;

  validate(body: UserDetailsValidationRequest) {
    return this.facade.postResetPasswordValidation({ body });
  }

  choose({ password }: Credentials) {
    this.facade.resetPasswordRequest = new ResetPasswordRequest({ password });
    return of(true);
  }

  checkCode({ mfaValue, mfaType }: SecondFactor) {
    return this.setsPassword ? this.facade.validateMfaResetPassword(mfaValue, mfaType) : this.facade.validateMfaForgotId(mfaValue, mfaType);
  }

  callRequest(uniqueId?: string) {
    return new RegisterUserRequest({ flow: IvrFlow.PASSWORD_RESET, password: this.facade.resetPasswordRequest?.password, uniqueId });
  }

  commit() {
    return this.facade.postResetPasswordCommit({ body: this.facade.resetPasswordRequest ?? undefined }).pipe(
      tap(() => this.facade.forgetPassword()),
      map(() => true),
    );
  }
}
