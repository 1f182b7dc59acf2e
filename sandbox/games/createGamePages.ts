import type { SandboxData } from '@sandbox/data/createData';
import { Hono } from 'hono';

/** The pages that the app opens for games. They tell it what happens, as the platform's own do. */
export function createGamePages({ games }: SandboxData) {
  return new Hono()
    .get('/arcade/:id', context =>
      context.html(createPage(`Game ${context.req.param('id')}`, 'Wash the car!', 'this.textContent += " ✨"')),
    )
    .get('/spinner-game/:tenant/:user/:game/:account', context =>
      context.html(
        createPage('Spin to Win', 'Spin', `this.disabled = true; spin(${JSON.stringify(context.req.param('game'))})`),
      ),
    )
    .post('/spinner-game/:tenant/:user/:game/:account', context => {
      const spin = games.spins.find(({ id, userId }) => {
        const { game, user } = context.req.param();
        return String(id) === game && userId === user;
      });
      if (!spin || spin.played) return context.json({ type: 'NOT_VALID' });
      spin.played = Date.now();
      return context.json({ type: 'PLAYED' });
    });
}

function createPage(title: string, button: string, action: string) {
  return `<!doctype html><html lang="en"><title>${title}</title>
<meta name="viewport" content="width=device-width"><style>
  body { display: grid; place-content: center; gap: 24px; height: 100vh; margin: 0; text-align: center;
    font: 24px sans-serif; background: #063f5c; color: white }
  button { font: inherit; padding: 16px 32px; border: 0; border-radius: 32px; background: white; color: #063f5c }
</style>
<h1>${title}</h1><button onclick='${action}'>${button}</button><p role="status"></p>
<script>
  const tell = (type, gameId) =>
    (window.ReactNativeWebView ?? window.parent).postMessage(JSON.stringify({ type, gameId }), '*');
  async function spin(gameId) {
    const { type } = await (await fetch(location.href, { method: 'POST' })).json();
    document.querySelector('[role=status]').textContent = type === 'PLAYED' ? 'You win 50 drops!' : 'No spin is left.';
    tell(type, gameId);
    tell('ENDED', gameId);
  }
</script></html>`;
}
