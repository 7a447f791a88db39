namespace Fernhoof.Base;

/// <summary>
/// Single values in the preference store, encrypted like the save databases. A key shares its name space with those
/// and with all other preferences. Written values reach the disk at the store's next save.
/// </summary>
public static class PlayerSaves
{
    public class Int
    {
        public int x;
    }

    public class Bool
    {
        public bool b;
    }

    public class String
    {
        public string s = "";
    }

    public class Float
    {
        public float f;
    }

    public class Char
    {
        // As its number: the serializer has no form for a single character.
        public int c;
    }

    public class Long
    {
        public long l;
    }

    public static void EncryptInt(int value, string prefKey) => EncryptClass(new Int { x = value }, prefKey);

    public static int DecryptInt(string prefKey, int defaultValue) => DecryptClass<Int>(prefKey)?.x ?? defaultValue;

    public static void EncryptBool(bool value, string prefKey) => EncryptClass(new Bool { b = value }, prefKey);

    public static bool DecryptBool(string prefKey, bool defaultValue) => DecryptClass<Bool>(prefKey)?.b ?? defaultValue;

    public static void EncryptString(string value, string prefKey) => EncryptClass(new String { s = value }, prefKey);

    public static string DecryptString(string prefKey, string defaultValue) => DecryptClass<String>(prefKey)?.s ?? defaultValue;

    public static void EncryptFloat(float value, string prefKey) => EncryptClass(new Float { f = value }, prefKey);

    public static float DecryptFloat(string prefKey, float defaultValue) => DecryptClass<Float>(prefKey)?.f ?? defaultValue;

    public static void EncryptChar(char value, string prefKey) => EncryptClass(new Char { c = value }, prefKey);

    public static char DecryptChar(string prefKey, char defaultValue) => DecryptClass<Char>(prefKey) is { } saved ? (char)saved.c : defaultValue;

    public static void EncryptLong(long value, string prefKey) => EncryptClass(new Long { l = value }, prefKey);

    public static long DecryptLong(string prefKey, long defaultValue) => DecryptClass<Long>(prefKey)?.l ?? defaultValue;

    public static void EncryptDateTime(DateTime value, string prefKey) => EncryptLong(value.Ticks, prefKey);

    public static DateTime DecryptDateTime(string prefKey, DateTime defaultValue) => new(DecryptLong(prefKey, defaultValue.Ticks));

    public static void EncryptClass<T>(T obj, string prefKey) where T : class =>
        PreferenceStore.Current.SetString(prefKey, JsonHelper.toJson(obj, AESSettings.instance.db));

    /// <summary>Null when there is no such key, or when its text cannot be read.</summary>
    public static T? DecryptClass<T>(string prefKey) where T : class =>
        HasPrefKey(prefKey) ? JsonHelper.fromJson<T>(PreferenceStore.Current.GetString(prefKey, ""), AESSettings.instance.db) : null;

    /// <summary>Reads the stored fields into the object; the others, and all when there is no such key, stay.</summary>
    public static void DecryptClassOverwrite<T>(T obj, string prefKey) where T : class
    {
        if (HasPrefKey(prefKey))
            JsonHelper.fromJsonOverWrite(obj, PreferenceStore.Current.GetString(prefKey, ""), AESSettings.instance.db);
    }

    public static bool HasPrefKey(string prefKey) => PreferenceStore.Current.HasKey(prefKey);

    public static void DeletePrefKey(string prefKey) => PreferenceStore.Current.DeleteKey(prefKey);

    /// <summary>Copies a value, still encrypted, to another key; false when there is none.</summary>
    public static bool MigratePrefKey(string oldKey, string newKey, bool deleteOldKey)
    {
        if (!HasPrefKey(oldKey))
            return false;
        PreferenceStore.Current.SetString(newKey, PreferenceStore.Current.GetString(oldKey, ""));
        if (deleteOldKey)
            DeletePrefKey(oldKey);
        return true;
    }
}
