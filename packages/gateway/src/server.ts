import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import { gzipSync } from 'node:zlib';
import { answerControl } from './controlAddress';
import { AnswerLost, type Gateway } from './gateway';

/** Named one by one, because "*" doesn't cover "authorization". */
const requestHeaders = ['content-type', 'vd-origin', 'session-id', 'authorization', 'chatbot', 'accountid'];

const crossOrigin = {
  'access-control-allow-origin': '*',
  'access-control-allow-methods': 'GET, POST, OPTIONS',
  'access-control-allow-headers': requestHeaders.join(', '),
  'access-control-max-age': '86400',
};

async function readBody(request: IncomingMessage) {
  const parts: Buffer[] = [];
  for await (const part of request) parts.push(part as Buffer);
  return Buffer.concat(parts).toString('utf8');
}

async function answer(gateway: Gateway, request: IncomingMessage, response: ServerResponse) {
  if (request.method === 'OPTIONS') return response.writeHead(204, crossOrigin).end();
  const url = `http://${request.headers.host ?? 'localhost'}${request.url}`;
  const incoming = { url, method: request.method, headers: request.headers, body: await readBody(request) };
  const { status, type, body } = answerControl(gateway, incoming) ?? (await gateway.handle(incoming));
  const cache = /^image\//.test(type) ? 'max-age=3600' : 'no-store';
  const isPacked = /gzip/.test(String(request.headers['accept-encoding'])) && /json|svg/.test(type);
  return response
    .writeHead(status, {
      ...crossOrigin,
      'content-type': type,
      'cache-control': cache,
      ...(isPacked && { 'content-encoding': 'gzip' }),
    })
    .end(isPacked ? gzipSync(body) : body);
}

/** Begins the answer first: a browser silently repeats a request whose connection ends before any answer has begun. */
const breakOff = (response: ServerResponse) =>
  response.writeHead(200, crossOrigin).write(' ', () => response.destroy());

export const createGatewayServer = (gateway: Gateway) =>
  createServer((request, response) => {
    answer(gateway, request, response).catch((error: unknown) => {
      if (error instanceof AnswerLost) return error.hasBegun ? breakOff(response) : response.destroy();
      console.error(error);
      return response.writeHead(500, crossOrigin).end();
    });
  });
