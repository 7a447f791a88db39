namespace MurvexHelper;

public static class EnumeratorExtensions
{
    /// <summary>Lets foreach walk what the records' <c>getEnumerator</c> operations return.</summary>
    public static IEnumerator<T> GetEnumerator<T>(this IEnumerator<T> enumerator) => enumerator;
}
