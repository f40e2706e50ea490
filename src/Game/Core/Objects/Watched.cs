namespace Game.Core;

/// <summary>For properties whose listeners are told only of real changes.</summary>
public static class Watched
{
    public static void Set<T>(ref T field, T value, Action? listeners)
    {
        if (Replace(ref field, value))
            listeners?.Invoke();
    }

    /// <param name="listeners">They are given the new value.</param>
    public static void Set<T>(ref T field, T value, Action<T>? listeners)
    {
        if (Replace(ref field, value))
            listeners?.Invoke(value);
    }

    private static bool Replace<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return false;

        field = value;
        return true;
    }
}
