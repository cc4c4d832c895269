/*
 * Checks which addresses `openAddress` hands to the phone and which it refuses, with `openURL`
 * mocked so that nothing really opens. Refused addresses must not even reach that call.
 */
import { Linking } from 'react-native';
import { openAddress } from './openAddress';

const openURL = jest.spyOn(Linking, 'openURL');
// Earlier calls are forgotten before each case, or the check that nothing was opened would fail.
beforeEach(() => openURL.mockReset().mockResolvedValue(true));

test.each([
  'https://pomarim.example/pedido?id=1#pagar',
  'HTTP://pomarim.example',
  'tel:+551932320000',
  'mailto:oi@pomarim.example',
  'whatsapp://send?phone=5519999990000',
  'market://details?id=example.pomarim',
  'itms-apps://apps.apple.com/app/id1',
  'itms-appss://apps.apple.com/app/id1',
  'picpay://pay/1',
])('%s is opened unchanged', async (address) => {
  expect(await openAddress(address)).toBe(true);
  expect(openURL).toHaveBeenCalledWith(address);
});

// Several of these hide their scheme behind capitals, spaces or control characters:
// "java\nscript:" is read as "javascript" once the line break is dropped, and that isn't on the
// list.
test.each([
  'javascript:alert(1)',
  'JaVaScRiPt:alert(1)',
  ' \t\n javascript:alert(1)',
  '\u0000\u0001javascript:alert(1)',
  'java\nscript:alert(1)',
  '\u00a0\u200b\ufeffjavascript:alert(1)',
  'javascript\u0009:alert(1)',
  'vbscript:msgbox(1)',
  'data:text/html,<script>alert(1)</script>',
  'blob:https://pomarim.example/1',
  'file:///data/data/example.pomarim/files/tokens',
  'content://com.android.contacts/contacts',
  'intent://scan/#Intent;scheme=zxing;end',
  'INTENT:#Intent;action=android.settings.SETTINGS;end',
  'filesystem:https://pomarim.example/temporary/1',
  'view-source:javascript:alert(1)',
  'ms-msdt:/id PCWDiagnostic',
  // paths and incomplete addresses
  '/conta',
  '//pomarim.example',
  'pomarim.example',
  '',
  null,
  undefined,
])('%j is refused', async (address) => {
  expect(await openAddress(address)).toBe(false);
  expect(openURL).not.toHaveBeenCalled();
});

test('the result is false if no app can open the address', async () => {
  // The scheme is allowed here, so the call is made, and its failure becomes a result instead of
  // an error.
  openURL.mockRejectedValue(new Error('No Activity found to handle Intent'));
  expect(await openAddress('picpay://pay/1')).toBe(false);
});
