namespace Game.UI;

/// <summary>A short message that disappears by itself.</summary>
public static class Toast
{
    /// <param name="sentence">The source sentence, which is translated.</param>
    /// <param name="values">Fill its places: {0}, {1} and so on.</param>
    public static void Show(string? sentence, params object?[] values) =>
        ShowText(values.Length == 0 ? LocalizedUtils.StringForKey(sentence) : LocalizedUtils.Format(sentence, values));

    /// <param name="text">Already in the player's language.</param>
    public static void ShowText(string text) => Global.Instance.showNoticeInformationNodeByString(text, default);
}
