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
  // no host: the port then answers at 127.0.0.1, ::1 and in the local network, where phones look for it
  .listen(port, () => console.log(`Sample gateway: http://localhost:${port}/graphql`));
