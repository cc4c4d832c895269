/*
 * Puts a gateway behind Node's HTTP server. Each request becomes a plain object that answerControl
 * sees first; gateway.handle gets it only if that returns null or undefined. Errors from either
 * reach the catch in createGatewayServer, which cuts the connection for an AnswerLost and answers
 * 500 for the rest.
 */
import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import { gzipSync } from 'node:zlib';
import { answerControl } from './controlAddress';
import { AnswerLost, type Gateway } from './gateway';

/** Listed one by one, because "*" doesn't include "authorization". */
const requestHeaders = ['content-type', 'vd-origin', 'session-id', 'authorization', 'chatbot', 'accountid'];

/**
 * Browsers check the allowed origin on the answer itself and not just on the preflight, so errors
 * carry these headers, too.
 */
const crossOrigin = {
  'access-control-allow-origin': '*',
  'access-control-allow-methods': 'GET, POST, OPTIONS',
  'access-control-allow-headers': requestHeaders.join(', '),
  'access-control-max-age': '86400',
};

async function readBody(request: IncomingMessage) {
  const parts: Buffer[] = [];
  // The parts are decoded only after joining, because a character such as "ã" has two bytes that
  // may arrive in different parts.
  for await (const part of request) parts.push(part as Buffer);
  return Buffer.concat(parts).toString('utf8');
}

async function answer(gateway: Gateway, request: IncomingMessage, response: ServerResponse) {
  if (request.method === 'OPTIONS') return response.writeHead(204, crossOrigin).end();
  const url = `http://${request.headers.host ?? 'localhost'}${request.url}`;
  const incoming = { url, method: request.method, headers: request.headers, body: await readBody(request) };
  const { status, type, body } = answerControl(gateway, incoming) ?? (await gateway.handle(incoming));
  const cache = /^image\//.test(type) ? 'max-age=3600' : 'no-store';
  // Without the header, String gives "undefined", which doesn't match, so the body stays
  // uncompressed.
  const isCompressed = /gzip/.test(String(request.headers['accept-encoding'])) && /json|svg/.test(type);
  return response
    .writeHead(status, {
      ...crossOrigin,
      'content-type': type,
      'cache-control': cache,
      ...(isCompressed && { 'content-encoding': 'gzip' }),
    })
    .end(isCompressed ? gzipSync(body) : body);
}

/**
 * Cuts the connection within the answer. If it were cut before the answer has begun, a browser would silently send the
 * request again.
 */
const breakOff = (response: ServerResponse) =>
  response.writeHead(200, crossOrigin).write(' ', () => response.destroy());

export const createGatewayServer = (gateway: Gateway) =>
  createServer((request, response) => {
    answer(gateway, request, response).catch((error: unknown) => {
      // `hasBegun` decides what the caller notices: an answer that stops after its first byte, or
      // a connection that closes without any.
      if (error instanceof AnswerLost) return error.hasBegun ? breakOff(response) : response.destroy();
      console.error(error);
      return response.writeHead(500, crossOrigin).end();
    });
  });
