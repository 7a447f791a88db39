/*
 * Encrypts and decrypts text with the vector and key of a Crypto pair. Both directions skip null
 * or empty text, get a cipher from create, and log the exceptions they catch, so an empty result
 * means either empty input or a failure.
 */
using System.Security.Cryptography;
using System.Text;

namespace MurvexHelper;

/// <summary>Text to Base64 cipher text and back: AES, CBC, PKCS#7, UTF-8. Any failure gives the empty text.</summary>
public static class AES
{
    public static string Encode(string? strCryptoText, Crypto crypto)
    {
        if (string.IsNullOrEmpty(strCryptoText))
            return "";

        try
        {
            using Aes aes = create(crypto);
            byte[] plain = Encoding.UTF8.GetBytes(strCryptoText);
            // The one-shot call takes the vector as an argument. Its default padding fills up the
            // last block: 16 bytes of text become 32.
            return Convert.ToBase64String(aes.EncryptCbc(plain, aes.IV));
        }
        catch (Exception e) when (e is CryptographicException or FormatException or ArgumentException)
        {
            Logx.exception(e);
            return "";
        }
    }

    public static string Decode(string? strCryptoText, Crypto crypto)
    {
        if (string.IsNullOrEmpty(strCryptoText))
            return "";

        try
        {
            using Aes aes = create(crypto);
            byte[] cipher = Convert.FromBase64String(strCryptoText);
            return Encoding.UTF8.GetString(aes.DecryptCbc(cipher, aes.IV));
        }
        catch (Exception e) when (e is CryptographicException or FormatException or ArgumentException)
        {
            Logx.exception(e);
            return "";
        }
    }

    private static Aes create(Crypto crypto)
    {
        var aes = Aes.Create();
        try
        {
            // AES takes a vector of 16 bytes and a key of 16, 24 or 32; another length throws, and
            // the callers catch it.
            aes.IV = Convert.FromBase64String(crypto.iv ?? "");
            aes.Key = Convert.FromBase64String(crypto.key ?? "");
            return aes;
        }
        catch
        {
            // The caller's using holds nothing yet when this throws, so the cipher is released
            // here.
            aes.Dispose();
            throw;
        }
    }
}
