using System.Globalization;
using System.Numerics;
using System.Text.Json;

namespace MurvexHelper;

/// <summary>Typed access to the stored preferences. What is set is written to disk at once, with what the databases hold by then.</summary>
public class PlayerPrefsHelper : MonoSingleton<PlayerPrefsHelper>
{
    private static PreferenceStore store => PreferenceStore.Current;

    public int getInt(string key, int defaultValue = 0) => store.GetInt(key, defaultValue);

    public int getInt(int key, int defaultValue = 0) => getInt(toKey(key), defaultValue);

    public float getFloat(string key, float defaultValue = 0f) => store.GetFloat(key, defaultValue);

    public float getFloat(int key, float defaultValue = 0f) => getFloat(toKey(key), defaultValue);

    public string getString(string key, string defaultValue = "") => store.GetString(key, defaultValue);

    public string getString(int key, string defaultValue = "") => getString(toKey(key), defaultValue);

    public bool getBool(string key, bool defaultValue = false) => getInt(key, defaultValue ? 1 : 0) == 1;

    public bool getBool(int key, bool defaultValue = false) => getBool(toKey(key), defaultValue);

    public void setInt(string key, int value)
    {
        store.SetInt(key, value);
        write();
    }

    public void setInt(int key, int value) => setInt(toKey(key), value);

    /// <summary>For a hint that was shown: not worth a hitch in the middle of a race, so the next save takes it along.</summary>
    public void setIntLater(string key, int value) => store.SetInt(key, value);

    public void setFloat(string key, float value)
    {
        store.SetFloat(key, value);
        write();
    }

    public void setFloat(int key, float value) => setFloat(toKey(key), value);

    public void setString(string key, string value)
    {
        store.SetString(key, value);
        write();
    }

    public void setString(int key, string value) => setString(toKey(key), value);

    public void setBool(string key, bool value) => setInt(key, value ? 1 : 0);

    public void setBool(int key, bool value) => setBool(toKey(key), value);

    public Vector3 getVector3(string key) => JsonHelper.fromJson<Vector3>(getString(key));

    public void setVector3(string key, Vector3 value) => setString(key, JsonHelper.toJson(value));

    public bool hasKey(string key) => store.HasKey(key);

    public bool hasKey(int key) => hasKey(toKey(key));

    /// <summary>Takes over the flags of a cloud copy. They are written with the next flush, together with what belongs to them.</summary>
    public virtual void setCloudData(string data, Crypto crypto)
    {
        if (Logx.isActive)
            Logx.error("Need override setCloudData()");
    }

    /// <summary>The flags that travel with a cloud copy.</summary>
    public virtual string getCloudData(Crypto crypto)
    {
        if (Logx.isActive)
            Logx.error("Need override getCloudData()");
        return "";
    }

    /// <summary>Whether a text can be given to <see cref="setCloudData"/>; asked before any part of a copy is applied.</summary>
    public virtual bool isCloudData(string data, Crypto crypto)
    {
        try
        {
            using var json = JsonDocument.Parse(crypto.isEmpty() ? data : AES.Decode(data, crypto));
            return json.RootElement.ValueKind == JsonValueKind.Object;
        }
        catch (JsonException)
        {
            return false;
        }
    }

    /// <summary>In one piece: after a power cut neither may know of what the other has forgotten.</summary>
    private static void write()
    {
        if (LocalServer.isNullInstance())
            store.Flush();
        else
            LocalServer.instance.saveUsedDBs();
    }

    private static string toKey(int key) => key.ToString(CultureInfo.InvariantCulture);
}
