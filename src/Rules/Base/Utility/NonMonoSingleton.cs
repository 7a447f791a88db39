namespace MurvexHelper;

/// <summary>A service that is a plain object, made on first use and kept.</summary>
public abstract class NonMonoSingleton<T>
    where T : class, new()
{
    private static T? m_instance;

    public static T instance
    {
        get
        {
            if (m_instance is null)
            {
                m_instance = new T();
                NonMonoSingletons.add(static () => m_instance = null);
            }

            return m_instance;
        }
    }

    public static bool isNullInstance() => m_instance is null;
}
