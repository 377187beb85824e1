import { flattenEnvelope, unwrapResponseData } from './apiEnvelope';

const seen = { message: 'Hi', error: undefined, meta: { page: 1 } };

describe('flattenEnvelope', () => {
  const envelope = (data: unknown) => ({ success: true, data, message: 'Hi', meta: { page: 1 } });

  it.each([
    ['a record', { id: 7 }, { id: 7 }],
    ['a record with fields of the envelope', { success: false, error: 'own', id: 7 }, { id: 7 }],
    ['a scalar', 5, { value: 5 }],
    ['null', null, { value: null }],
  ])('puts %s beside the envelope', (_, data, fields) => {
    const body = envelope(data);
    expect(flattenEnvelope(body)).toStrictEqual({ ...fields, ...seen, success: true, data, _raw: body });
  });

  it('delivers a list as itself, with the envelope on it', () => {
    const data = [1, 2];
    const body = envelope(data);
    expect(flattenEnvelope(body)).toBe(data);
    expect({ ...data }).toEqual({ 0: 1, 1: 2, ...seen, success: true, data, _raw: body });
  });

  it.each([[{ success: true }], [[1, 2]], ['<html>'], [null]])('leaves %j as it is', (body) => {
    expect(flattenEnvelope(body)).toBe(body);
  });
});

describe('unwrapResponseData', () => {
  const flattened = flattenEnvelope({ success: true, data: { a: 1 } });
  const withoutPayload = { data: null };
  const emptyList = flattenEnvelope({ success: true, data: [] });

  it.each([
    ['a flattened record', flattened, flattened],
    ['a flattened empty list', emptyList, emptyList],
    ['an envelope', { success: true, data: { a: 1 } }, { a: 1 }],
    ['a record with a payload only', { data: [1] }, [1]],
    ['a record without a payload', withoutPayload, withoutPayload],
    ['a number', 7, 7],
  ])('finds the payload of %s', (_, body, payload) => {
    expect(unwrapResponseData(body)).toEqual(payload);
  });
});
