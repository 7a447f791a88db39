namespace MurvexHelper;

/// <summary>Vector and key of the cipher, both as Base64. An empty pair means: no encryption.</summary>
[Serializable]
public struct Crypto(string? _iv, string? _key)
{
    public string? iv = _iv;
    public string? key = _key;

    public static Crypto empty() => default;

    public readonly bool isEmpty() => string.IsNullOrEmpty(iv) || string.IsNullOrEmpty(key);

    public void set(Crypto crypto) => this = crypto;
}
