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

    /// <summary>For a badge that tells of something new: it is not lit where the player already looks.</summary>
    /// <param name="ask">A listener that shows him the news clears the result.</param>
    /// <param name="listeners">Told only when it is lit. Who clears it tells when the player leaves.</param>
    public static void SetBadge(ref bool field, bool value, Action<BoolParameters>? ask, Action? listeners)
    {
        var question = new BoolParameters { value = value, result = true };
        if (value && !field)
            ask?.Invoke(question);
        if (question.result && Replace(ref field, value) && value)
            listeners?.Invoke();
    }

    private static bool Replace<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return false;

        field = value;
        return true;
    }
}
