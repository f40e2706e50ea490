namespace Game.UI;

/// <summary>A line that tells the player something and goes by itself.</summary>
public static class Toast
{
    /// <param name="sentence">The source sentence; he reads it in his language.</param>
    public static void Show(string sentence) =>
        Global.Instance.showNoticeInformationNodeByString(LocalizedUtils.StringForKey(sentence), default);
}
