import type { Area } from '../core/area';
import { account } from './account';
import { app } from './app';
import { chat } from './chat';
import { focus } from './focus';
import { google } from './google';
import { onboarding } from './onboarding';
import { profile } from './profile';
import { storage } from './storage';
import { voice } from './voice';

/** Every area of the service, in the order in which their tables are made. */
export const areas: Area[] = [app, account, profile, onboarding, storage, google, focus, voice, chat];
