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

test('integrations are found by kind, in order, and by id', async () => {
  const [first, second, other] = [
    { id: 1, key: 'KRS' },
    { id: 2, key: 'KRS' },
    { id: 3, key: 'AAA' },
  ];
  fetchMock.mockResolvedValue({ status: 200, text: async () => JSON.stringify([first, second, other]) } as Response);
  expect(await load()).toMatchObject({
    activeIntegrationsByKey: { KRS: [first, second], AAA: [other] },
    activeIntegrationsById: { 1: first, 2: second, 3: other },
  });
});

test('when they cannot be loaded, the tenant has none', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  fetchMock.mockRejectedValue(new Error('offline'));
  expect(await load()).toMatchObject({ activeIntegrationsByKey: {}, activeIntegrationsById: {} });
});
