import { test } from 'node:test';
import { playInTest } from '../monkey/playInTest';

test('a random user finds no fault on the phone', () => playInTest('phone'));
