namespace Game.UI;

/// <summary>A short message that disappears by itself.</summary>
public static class Toast
{
    /// <param name="sentence">The source sentence, which is translated.</param>
    public static void Show(string sentence) =>
        Global.Instance.showNoticeInformationNodeByString(LocalizedUtils.StringForKey(sentence), default);
}
