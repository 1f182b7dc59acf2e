import { renderHook, waitFor } from '@testing-library/react-native';
import { useIntegrationContext } from './IntegrationContext';
import { IntegrationProvider } from './IntegrationProvider';

const fetchMock = jest.spyOn(globalThis, 'fetch');

async function load() {
  const { result } = renderHook(useIntegrationContext, { wrapper: IntegrationProvider });
  expect(result.current.loadingActiveIntegrations).toBe(true);
  await waitFor(() => expect(result.current.loadingActiveIntegrations).toBe(false));
  return result.current;
}

test('integrations in use are found by kind, in order, and by id', async () => {
  const [first, second, other, former] = [
    { id: 1, key: 'KRS' },
    { id: 2, key: 'KRS', active: true },
    { id: 3, key: 'AAA', active: null },
    { id: 4, key: 'AAA', active: false },
  ];
  const answer = JSON.stringify([first, second, other, former]);
  fetchMock.mockImplementation(async () => new Response(answer));
  expect(await load()).toEqual({
    activeIntegrationsByKey: { KRS: [first, second], AAA: [other] },
    activeIntegrationsById: { 1: first, 2: second, 3: other },
    loadingActiveIntegrations: false,
  });
});

test('while they cannot be loaded, the tenant has none', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  fetchMock.mockRejectedValueOnce(new Error('offline'));
  fetchMock.mockImplementation(async () => new Response('[{ "id": 1, "key": "ZUD" }]'));
  const { result } = renderHook(useIntegrationContext, { wrapper: IntegrationProvider });
  await waitFor(() => expect(result.current.loadingActiveIntegrations).toBe(false));
  expect(result.current.activeIntegrationsByKey).toEqual({});
  await waitFor(() => expect(result.current.activeIntegrationsByKey).toHaveProperty('ZUD'));
});
