import { useEffect, useRef, useState } from 'react';
import {
  CODE_LENGTH,
  codeDigits,
  codeFailure,
  forgotPasswordPath,
  isValidEmail,
  normalizeEmail,
  passwordFailure,
} from '@/domain/account/signInRules';
import { i18n, type MessageKey } from '@/i18n';
import { config } from '@/platform/config';
import { openLink } from '@/platform/openLink';
import { debugLog } from '@/store/shell/debug';
import { useAuthActions } from './useAuthActions';
import { useCountdown } from './useCountdown';

const RESEND_AFTER_SECONDS = 60;

export type LoginStep = 'email' | 'code' | 'password';
export type LoginForm = ReturnType<typeof useLoginForm>;

/** What has been typed into the sign-in, and what its buttons do. Where a new user belongs is not decided here. */
export function useLoginForm() {
  const actions = useAuthActions();
  const isShown = useIsShown();
  const [step, setStep] = useState<LoginStep>('email');
  const [email, setEmail] = useState('');
  const [password, setPassword] = useState('');
  const [isPasswordShown, setPasswordShown] = useState(false);
  const [code, setCode] = useState('');
  const [failure, setFailure] = useState<MessageKey | null>(null);
  const [isSending, setIsSending] = useState(false);
  const [secondsToResend, startCountdown] = useCountdown();
  const lastCode = useRef('');

  const start = () => {
    actions.clearError();
    actions.setMessage(null);
    setFailure(null);
  };
  const typing = (store: (text: string) => void) => (text: string) => {
    setFailure(null);
    store(text);
  };
  const storeCode = (digits: string) => {
    lastCode.current = digits;
    setCode(digits);
  };

  const sendCode = async (): Promise<boolean> => {
    const address = normalizeEmail(email);
    if (!isValidEmail(address)) {
      setFailure('auth.email_code.error.invalid_email');
      return false;
    }
    start();
    setIsSending(true);
    const sent = await actions.sendEmailCode(address).catch(() => false);
    if (!isShown()) return false;
    setIsSending(false);
    if (!sent) {
      setFailure('auth.email_code.error.send_failed');
      return false;
    }
    setEmail(address);
    startCountdown(RESEND_AFTER_SECONDS);
    return true;
  };

  const verifyCode = async (digits: string) => {
    try {
      await actions.signInWithEmailCode(email, digits);
    } catch (error) {
      logFailure('Email code login failed', error);
      if (!isShown()) return;
      storeCode('');
      setFailure(codeFailure(reasonOf(error)));
    }
  };

  return {
    step,
    email,
    password,
    isPasswordShown,
    code,
    failure,
    isSending,
    secondsToResend,
    setEmail: typing(setEmail),
    setPassword: typing(setPassword),
    togglePassword: () => setPasswordShown((isShown) => !isShown),

    switchStep(next: LoginStep) {
      actions.clearError();
      setFailure(null);
      storeCode('');
      setStep(next);
    },

    /** Sends the code and goes on to where it is typed. */
    async continueByCode() {
      if (!isSending && (await sendCode())) setStep('code');
    },

    resendCode: () => void sendCode(),

    /** The last digit verifies the code; keyboards may report the same text twice. */
    enterCode(text: string) {
      const digits = codeDigits(text);
      if (digits === lastCode.current) return;
      setFailure(null);
      storeCode(digits);
      if (digits.length === CODE_LENGTH) void verifyCode(digits);
    },

    async signInWithPassword() {
      start();
      // Keyboards put a space behind an address that they complete.
      const address = email.trim();
      if (!address || !password) return setFailure('auth.login.error.fields_required');
      try {
        const user = await actions.login({ email: address, password });
        if (!user?.id || !user.email) setFailure('auth.login.error.server_error');
      } catch (error) {
        logFailure('Email login failed', error);
        if (isShown()) setFailure(passwordFailure(reasonOf(error)));
      }
    },

    async signInWithGoogle() {
      actions.clearError();
      setFailure(null);
      try {
        await actions.signInWithGoogle();
      } catch (error) {
        logFailure('Google login failed', error);
        const reason = reasonOf(error);
        const cancelled = reason === i18n.t('errors.auth.login_cancelled') || reason.includes('cancelled');
        if (isShown() && !cancelled)
          setFailure(reason === 'NO_ROOM' ? 'auth.login.error.no_room' : 'auth.login.error.google_failed');
      }
    },

    async openForgottenPassword() {
      const page = config.websiteUrl + forgotPasswordPath(i18n.t('app.language_code'));
      if (!(await openLink(page))) console.warn('[Login] Page not opened:', page);
    },
  };
}

const reasonOf = (error: unknown): string => (error instanceof Error ? error.message : '');

const logFailure = (message: string, error: unknown) =>
  debugLog('Login', message, { error: reasonOf(error) });

/** Answers that come after the screen has closed must change nothing. */
function useIsShown(): () => boolean {
  const shown = useRef(true);
  useEffect(() => {
    shown.current = true;
    return () => {
      shown.current = false;
    };
  }, []);
  return () => shown.current;
}
