import { createGateway } from './gateway';
import { createGatewayServer } from './server';

const port = Number(process.env.GATEWAY_PORT ?? 4000);

createGatewayServer(createGateway())
  .on('error', (error: NodeJS.ErrnoException) => {
    console.error(
      error.code === 'EADDRINUSE'
        ? `Port ${port} is taken. Stop what runs there, or choose another with GATEWAY_PORT.`
        : error.message,
    );
    process.exit(1);
  })
  // without a host the server listens on all addresses, also on the one at which phones in the local network find it
  .listen(port, () => console.log(`Sample gateway: http://localhost:${port}/graphql`));
